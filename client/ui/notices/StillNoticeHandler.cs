namespace Pellox.Common;

/// <summary>Shows newly obtained stills at the edge of the screen, a few at a time, unless somebody holds them back.</summary>
public sealed class StillNoticeHandler : Component
{
    public const int MaxElement = 3;

    [Below, Prototype] public StillNoticeElement template = null!;
    public float delayInterval = 0.1f;

    readonly List<StillNoticeElement> elements = [];
    readonly Queue<int> stillIdQueue = [];
    readonly Holders suppressors = new();

    protected override void OnCreated()
    {
        while (elements.Count < MaxElement)
            elements.Add(template.Copy(template.Node.Parent));
        Broker.Default.Subscribe<GetStillMessage>(message =>
        {
            Array.ForEach(message.StillIds, stillIdQueue.Enqueue);
            Play();
        }).AddTo(this);
        Broker.Default.Subscribe<GetStillSuppressMessage>(message => suppressors.Set(message.Publisher, message.IsSuppress)).AddTo(this);
    }

    protected override void OnUpdate()
    {
        if (stillIdQueue.Count > 0)
            Play();
    }

    void Play()
    {
        if (suppressors.Any)
            return;
        var started = 0;
        foreach (var element in elements)
        {
            if (!element.IsPlaying && stillIdQueue.TryDequeue(out var stillId))
                element.Play(stillId, delayInterval * started++);
        }
    }
}
