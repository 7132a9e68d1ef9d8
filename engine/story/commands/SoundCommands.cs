namespace Korvane.Engine;

/// <summary>Plays what Arg1 names. Music and ambience go round until they are stopped.</summary>
sealed class SoundCommand(StoryRow row, StorySoundGroup group) : StoryCommand(row)
{
    readonly string name = row.RequiredArg(1);

    public override IEnumerable<StoryFile> Files => [new(group == StorySoundGroup.Bgm ? StoryFileKind.Music : StoryFileKind.Effect, name)];

    public override void DoCommand(StoryEngine engine)
    {
        if (group != StorySoundGroup.Se || !engine.IsSkip)
            engine.Sound.Play(group, name);
    }
}

/// <summary>Fades a group out in so many seconds (Arg1).</summary>
sealed class StopSoundCommand(StoryRow row, StorySoundGroup group) : StoryCommand(row)
{
    readonly float seconds = row.Float("Arg1", .8f);

    public override void DoCommand(StoryEngine engine) => engine.Sound.Stop(group, seconds);
}
