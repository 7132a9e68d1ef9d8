namespace Korvane.Engine;

/// <summary>A text in a layout: by key, or a sample of what code will put there. Samples never reach the player.</summary>
public readonly record struct Phrase(string? Key, string Sample = "")
{
    public override string ToString() => Key is not null ? Texts.Lookup(Key) : Texts.ShowsSamples ? Sample ?? "" : "";
}
