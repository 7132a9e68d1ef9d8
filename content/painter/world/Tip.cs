namespace Korvane.Painter;

/// <summary>A page of help: who explains it and where, and three things to know.</summary>
sealed record Tip(int Number, string Guide, string Place, Tip.Step[] Steps)
{
    public sealed record Step(string Icon, Words Text);
}
