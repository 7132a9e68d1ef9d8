namespace Pellox.Outside;

public enum CounterAnswer { Cancel, Agree, Twice, Pending, Deferred, Fail, Silence, Borrowed }

/// <summary>The face of a service that asks for money or for a signature. Nothing real is given: the player picks how it ends.</summary>
public sealed class CounterWindow : Component
{
    public Text subjectText = null!;
    public Text? priceText;

    /// <summary>For a window that offers several things.</summary>
    [Prototype] public CommonPushButton? choice;

    /// <summary>The ways in which a developer can make it go wrong.</summary>
    public Node? rehearsal;

    Action<CounterAnswer>? onAnswer;

    /// <summary>The place of the choice that was pressed.</summary>
    public int Chosen { get; private set; }

    public static CounterWindow Open(string template, string subject, string price, Action<CounterAnswer> onAnswer)
    {
        var window = StandIn.Open<CounterWindow>(template);
        window.subjectText.SetDirectText(subject);
        window.priceText?.SetOrHide(price);
        window.onAnswer = onAnswer;
        return window;
    }

    public void Offer(IEnumerable<string> labels)
    {
        foreach (var (place, label) in labels.Index())
        {
            var button = choice!.Copy(choice!.Node.Parent);
            button.LabelText = label;
            button.OnClickUp.AddListener(() =>
            {
                Chosen = place;
                Answer(CounterAnswer.Agree);
            });
        }
    }

    public void Answer(CounterAnswer answer)
    {
        (var listener, onAnswer) = (onAnswer, null);
        Node.Destroy();
        listener?.Invoke(answer);
    }

    protected override void OnCreated()
    {
        this.SuppressBackKey();
        rehearsal?.SetActive(Deployment.IsDevelopment);
    }

    protected override void OnLateUpdate()
    {
        if (Input.WasPressed(Key.Escape))
            Answer(CounterAnswer.Cancel);
    }
}
