namespace Pellox.Scenario;

/// <summary>A command that publishes itself. With "true" in Arg6 it holds the scene until its listener calls <see cref="Next"/>.</summary>
public class AdvCommandPublishMessage(StoryRow row) : StoryCommand(row)
{
    bool isWait;

    protected virtual bool IsWaitCommand => bool.TryParse(Row.Arg(6), out var waits) && waits;

    public sealed override void DoCommand(StoryEngine engine)
    {
        isWait = IsWaitCommand;
        Publish();
    }

    public sealed override bool Wait(StoryEngine engine) => isWait;

    public void Next() => isWait = false;

    /// <summary>Each kind publishes itself, because the broker goes by the type that is named at the call.</summary>
    protected virtual void Publish() => Broker.Default.Publish(this);
}
