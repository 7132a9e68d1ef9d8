/*
 * Keeps which entry of a row is selected and scrolls to it. Setup supplies the models that cells
 * read by index; SelectCell moves with an animation and JumpTo at once, both only if TrySelect
 * accepts the index.
 */
namespace Korvane.Town.Guild;

/// <summary>A row of the things that a guild does together, of which one is selected.</summary>
public sealed class GuildContentsScroll : Component
{
    const float ScrollSeconds = 0.35f;

    public InfiniteGridScroll scroller = null!;

    IReadOnlyList<GuildContentsModel> models = [];

    public int SelectedIndex { get; private set; }

    public void Setup(IReadOnlyList<GuildContentsModel> models)
    {
        this.models = models;
        scroller.Setup(models.Count);
    }

    public void SelectCell(int index, Action? onComplete = null)
    {
        if (!TrySelect(index))
            return;
        scroller.AnimateScrollToViewIndex(index, ScrollSeconds);
        // The callback is timed by the same length as the scroll, not by its end, and is not
        // called at all if the selection was refused.
        if (onComplete is not null)
            Timers.After(ScrollSeconds, onComplete).AddTo(this);
    }

    public void JumpTo(int index)
    {
        if (TrySelect(index))
            scroller.ScrollToViewIndex(index, isFitToTop: true);
    }

    protected override void OnCreated() => scroller.Fill<GuildContentsCell>(cell => cell.UpdateContent(models[cell.Index]));

    bool TrySelect(int index)
    {
        // An index out of range or already selected is refused, and then nothing is redrawn.
        if (index < 0 || index >= models.Count || index == SelectedIndex)
            return false;
        SelectedIndex = index;
        scroller.Refresh();
        return true;
    }
}
