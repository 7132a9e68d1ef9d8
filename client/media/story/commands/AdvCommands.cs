namespace Pellox.Scenario;

public sealed class AdvCommandPlayMovie(StoryRow row) : AdvCommandPublishMessage(row)
{
    public string MoviePath { get; } = row.RequiredArg(1);
    public override IEnumerable<StoryFile> Files => [new(StoryFileKind.Movie, MoviePath)];
    protected override bool IsWaitCommand => true;

    protected override void Publish() => Broker.Default.Publish(this);
}

/// <summary>Shows the row's text on a title card.</summary>
public sealed class AdvCommandTitle(StoryRow row) : AdvCommandPublishMessage(row)
{
    public string Text => Row.Text == "" ? Row.Arg(1) : Row.Text;
    public string Path { get; } = row.RequiredArg(2);

    /// <summary>Seconds between its coming and going. With 0 the scene goes on beneath it.</summary>
    public float WaitDuration { get; } = row.Float("Arg3", .2f);

    public override bool UsesText => true;
    protected override bool IsWaitCommand => WaitDuration > 0;

    protected override void Publish() => Broker.Default.Publish(this);
}

public sealed class AdvCommandPushScreen(StoryRow row) : AdvCommandPublishMessage(row)
{
    public string Url { get; } = row.RequiredArg(1);

    protected override void Publish() => Broker.Default.Publish(this);
}

/// <summary>The next page has this character's face in the backlog.</summary>
public sealed class AdvCommandSetBacklogFaceIcon(StoryRow row, StorySettings settings) : AdvCommandPublishMessage(row)
{
    public StoryCharacter Character { get; } = settings.Character(row, 1);

    protected override void Publish() => Broker.Default.Publish(this);
}

/// <summary>Lights this character at once, and dims the others.</summary>
public sealed class AdvCommandHighlightCharacter(StoryRow row, StorySettings settings) : AdvCommandPublishMessage(row)
{
    public StoryCharacter Character { get; } = settings.Character(row, 1);

    protected override void Publish() => Broker.Default.Publish(this);
}

/// <summary>Everybody is lit for the next page.</summary>
public sealed class AdvCommandHighlightAll(StoryRow row, StorySettings settings) : CharacterCommand(row, settings)
{
    public override void DoCommand(StoryEngine engine)
    {
        base.DoCommand(engine);
        Broker.Default.Publish(this);
    }
}

/// <summary>Everybody is dimmed for the next page.</summary>
public sealed class AdvCommandGrayoutAll(StoryRow row, StorySettings settings) : CharacterCommand(row, settings)
{
    public override void DoCommand(StoryEngine engine)
    {
        base.DoCommand(engine);
        Broker.Default.Publish(this);
    }
}

/// <summary>Ends the fast forward, before what should not be missed.</summary>
public sealed class AdvCommandDisableFastSkip(StoryRow row) : StoryCommand(row)
{
    public override void DoCommand(StoryEngine engine) => Broker.Default.Publish(this);
}
