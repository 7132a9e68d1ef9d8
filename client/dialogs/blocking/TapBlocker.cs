namespace Pellox.Common;

/// <summary>
/// Covers the screen against touches while any component asks for it. A holder that is hidden or destroyed counts as released, so
/// nobody can leave the screen blocked.
/// </summary>
public sealed class TapBlocker : Component
{
    // Above every screen and the curtain, but below the dialogs that must be answerable whatever has gone wrong.
    const int SortingOrder = 2000;

    readonly List<Component> blockComponents = [];
    readonly List<Component> blockQueue = [];
    Node? surface;

    public bool IsBlocking => blockComponents.Count + blockQueue.Count > 0;
    public IEnumerable<Component> Holders => blockComponents.Concat(blockQueue);

    /// <summary>Does not nest: one <see cref="Unblock"/> ends any number of these.</summary>
    public void Block(Component holder)
    {
        if (!blockComponents.Contains(holder))
            blockComponents.Add(holder);
        surface?.SetActive(true);
    }

    public void Unblock(Component holder) => blockComponents.Remove(holder);

    /// <summary>Nests: each needs its own <see cref="UnblockDequeue"/>.</summary>
    public void BlockEnqueue(Component holder)
    {
        blockQueue.Add(holder);
        surface?.SetActive(true);
    }

    public void UnblockDequeue(Component holder) => blockQueue.Remove(holder);

    public void Clear()
    {
        blockComponents.Clear();
        blockQueue.Clear();
        surface?.SetActive(false);
    }

    protected override void OnCreated()
    {
        Node.SurviveSceneLoads();
        surface = new Node("Surface", Node);
        surface.Add(new Canvas { Layer = SortingLayer.TutorialTop, Order = SortingOrder });
        surface.Add<Touch>();
        surface.Add<ClickArea>().OnClick.AddListener(static () => Broker.Default.Publish(new ClickedTapBlocker()));
        surface.Add<LostPress>();
        surface.SetActive(IsBlocking);
    }

    // The surface goes a frame after the last holder, so that no touch slips between one holder and the next.
    protected override void OnUpdate()
    {
        surface?.SetActive(IsBlocking);
        blockComponents.RemoveAll(HasLeft);
        blockQueue.RemoveAll(HasLeft);
    }

    static bool HasLeft(Component holder) => holder.IsDestroyed || !holder.Node.ActiveInHierarchy;

    sealed class LostPress : Component, IPressHandler
    {
        public void OnPointerDown(Pointer pointer) => DoubleClick.PressInWait(pointer.Position);

        public void OnPointerUp(Pointer pointer) { }

        protected override void OnEnabled() => DoubleClick.BeginWait();

        protected override void OnDisabled() => DoubleClick.EndWait();
    }
}
