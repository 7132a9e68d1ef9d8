namespace MasterData;

/// <summary>A movie that the movie player can play.</summary>
public interface IMovie
{
    int Id { get; }
    string Path { get; }
    string Number { get; }
    string Name { get; }

    /// <summary>The file ships with the program; otherwise it is a raw asset that may need downloading.</summary>
    bool IsPreInstall { get; }

    /// <summary>Absent for the default.</summary>
    Vector2? AspectRatio { get; }

    /// <summary>A home movie leaves the music playing.</summary>
    bool IsSettableHome { get; }
}
