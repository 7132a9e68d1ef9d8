namespace Pellox.Scenario;

/// <summary>Writes the player's answers into the backlog, and the faces that a workbook asks for.</summary>
public sealed class CustomSelectedHandler : Component
{
    public StoryEngine engine = null!;

    string? nextIcon;

    protected override void OnCreated()
    {
        Broker.Default.Subscribe<AdvCommandSetBacklogFaceIcon>(command => nextIcon = command.Character.Icon).AddTo(this);
        engine.Choices.Selected += choice => engine.Backlog.Add(new BacklogEntry("", engine.Fill(choice.Row.Text), IsChoice: true));
        engine.TextChanged += _ =>
        {
            engine.Backlog[^1].Icon = nextIcon ?? engine.Backlog[^1].Icon;
            nextIcon = null;
        };
    }
}
