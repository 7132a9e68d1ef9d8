namespace Korvane.Engine;

/// <summary>Somebody (Arg1) leaves, or everybody.</summary>
sealed class CharacterOffCommand(StoryRow row, StorySettings settings) : StoryCommand(row)
{
    readonly StoryCharacter? character = row.Arg(1) == "" ? null : settings.Character(row, 1);

    public override void DoCommand(StoryEngine engine) => engine.stage.Dismiss(character);
}

/// <summary>Clears the stage and fades to a place (Arg1) in so many seconds (Arg2).</summary>
sealed class BackgroundCommand(StoryRow row, StorySettings settings) : StoryCommand(row)
{
    readonly string place = settings.Place(row, 1);
    readonly float seconds = row.Float("Arg2", .7f);

    public override IEnumerable<StoryFile> Files => [new(StoryFileKind.Place, place)];

    public override void DoCommand(StoryEngine engine)
    {
        engine.ClearPage();
        engine.stage.Dismiss(null);
        engine.stage.ChangePlace(engine.Assets.Get<PlaceArt>(place), engine.IsSkip ? 0 : seconds);
    }

    public override bool Wait(StoryEngine engine) => !engine.HasWaited(seconds);
}

/// <summary>Jolts those on stage for so many seconds (Arg1).</summary>
sealed class ShakeCommand(StoryRow row) : StoryCommand(row)
{
    readonly float seconds = row.Float("Arg1", .4f);

    public override void DoCommand(StoryEngine engine) => engine.stage.Shake(seconds);
}
