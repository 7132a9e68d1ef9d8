namespace Pellox.Common;

/// <summary>Shows newly obtained stills at the edge of the screen, a few at a time, unless somebody holds them back.</summary>
public sealed class StillNoticeHandler : Component
{
    public const int MaxElement = 3;

    [Below, Prototype] public StillNoticeElement template = null!;
    public float delayInterval = 0.1f;

    /// <summary>They appear once no sheet is open, and none is about to come: they would lie over what it lists.</summary>
    public bool waitsForSheets;

    readonly List<StillNoticeElement> elements = [];
    readonly Queue<int> stillIdQueue = [];
    readonly Holders suppressors = new();

    static bool HasSheets => ViewDirector.Current.TopView is PopupView || ComponentLocator.GetOrNull<ViewLayerQueue>() is not null;

    protected override void OnCreated()
    {
        while (elements.Count < MaxElement)
            elements.Add(template.Copy(template.Node.Parent));
        Broker.Default.Subscribe<GetStillMessage>(message => Array.ForEach(message.StillIds, stillIdQueue.Enqueue)).AddTo(this);
        Broker.Default.Subscribe<GetStillSuppressMessage>(message => suppressors.Set(message.Publisher, message.IsSuppress)).AddTo(this);
    }

    protected override void OnUpdate()
    {
        if (stillIdQueue.Count > 0)
            Play();
    }

    void Play()
    {
        if (suppressors.Any || (waitsForSheets && HasSheets))
            return;
        var started = 0;
        foreach (var element in elements)
        {
            if (!element.IsPlaying && stillIdQueue.TryDequeue(out var stillId))
                element.Play(stillId, delayInterval * started++);
        }
    }
}
