namespace Korvane.Engine;

/// <summary>A text in a layout: by key, or a sample of what code will put there. Samples never reach the player.</summary>
public readonly record struct Phrase(string? Key, string Sample = "")
{
    public override string ToString() => Key is not null ? Texts.Lookup(Key) : Texts.ShowsSamples ? Sample ?? "" : "";

    /// <summary>A format that waits for its arguments is not shown.</summary>
    internal string ToShown() =>
        ToString() is var words && (Texts.ShowsSamples || !words.Contains("{0", StringComparison.Ordinal)) ? words : "";
}
