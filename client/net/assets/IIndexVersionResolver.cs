namespace Thandry.Services.Assets;

/// <summary>Tells the <see cref="Indexer"/> which version of the content to use, and where it is served.</summary>
public interface IIndexVersionResolver
{
    /// <summary>Null while unresolved; <see cref="Indexer.LocalVersion"/> for no catalogue at all.</summary>
    string? Version { get; }

    /// <summary>Ends in "/".</summary>
    string HostingURL { get; }

    IEnumerator Resolve();

    /// <summary>Makes the next <see cref="Resolve"/> start over.</summary>
    void ResetStart();
}
