namespace Korvane.Engine;

/// <summary>Goes on at a label (Arg1).</summary>
public class JumpCommand(StoryRow row) : StoryCommand(row)
{
    public string Label { get; } = row.RequiredArg(1);

    public override void DoCommand(StoryEngine engine) => engine.JumpTo(Label);
}

/// <summary>A jump that the player may choose. Those that stand in a row are offered together.</summary>
public sealed class SelectionCommand(StoryRow row) : JumpCommand(row)
{
    /// <summary>Which kind of button offers it; empty for the usual one.</summary>
    public string Look { get; } = row.Arg(2);

    /// <summary>Where it stands, if not in line with the others.</summary>
    public Vector2? Position { get; } = row.Arg(3).Split(',') is [var x, var y] ? new(row.ToFloat(x), row.ToFloat(y)) : null;

    public override bool UsesText => true;

    public override void DoCommand(StoryEngine engine) => engine.Choices.Add(this);
}

/// <summary>Stands behind the last selection of a row of them, until one has jumped away.</summary>
sealed class AskCommand(StoryRow row) : StoryCommand(row)
{
    public override void DoCommand(StoryEngine engine) => engine.Choices.Offer();

    public override bool Wait(StoryEngine engine) => true;
}

/// <summary>A pause of so many seconds (Arg1), with the window put away.</summary>
sealed class WaitCommand(StoryRow row) : StoryCommand(row)
{
    readonly float seconds = row.Float("Arg1", 1);

    public override void DoCommand(StoryEngine engine) => engine.ClearPage();

    public override bool Wait(StoryEngine engine) => !engine.HasWaited(seconds);
}

sealed class EndCommand(StoryRow row) : StoryCommand(row)
{
    public override void DoCommand(StoryEngine engine) => engine.End();
}
