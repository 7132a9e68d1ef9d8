/*
 * Spawns a title card when a title command arrives and passes it the command's Next, which lets a
 * waiting scene go on. Taps are forwarded to the latest card, and a fade-out of the stage destroys
 * the cards along with this node's other children.
 */
namespace Pellox.Scenario;

/// <summary>Shows the title cards of a scene below its own object.</summary>
public sealed class AdvCommandHandler : Component
{
    public StoryEngine engine = null!;
    public TemplateSpawner spawner = null!;

    Title? title;

    protected override void OnCreated()
    {
        Broker.Default.Subscribe<AdvCommandTitle>(OnTitleCommand).AddTo(this);
        Broker.Default.Subscribe<AdvTapped>(_ => title?.Skip()).AddTo(this);
        Broker.Default.Subscribe<FadeOutAllMessage>(_ => Node.DestroyChildren()).AddTo(this);
    }

    void OnTitleCommand(AdvCommandTitle command)
    {
        engine.ClearPage();
        spawner.Spawn<Title>(command.Path, Node, spawned =>
        {
            title = spawned;
            // Without a card nobody else would call Next, and a waiting command would hold the
            // scene for good.
            if (spawned is null)
                command.Next();
            else
                spawned.Set(command.Text, command.WaitDuration, command.Next);
        });
    }
}
