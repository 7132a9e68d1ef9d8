/*
 * Shows the guild's trees in a fixed set of cells, with the feedings left. Appearing draws from
 * the cached entity; coming back from one of the tree views fetches the overview anew and redraws.
 * Both after entering and after that answer, an unsettled level-up opens its own view.
 */
namespace Korvane.Town.FlowerStand;

/// <summary>The guild's trees side by side. Whoever opens it has fetched the overview.</summary>
public sealed class TownFlowerStandTopLayer : ViewLayer
{
    const string LevelUpView = "TownFlowerStandLevelUp";

    public List<FlowerStandCell> thumbnails = [];
    public FlowerStandGrowResetTimer growResetTimer = null!;

    public void OpenEffects() => ViewDirector.Push("TownFlowerStandOpenEffectListDialog");

    public void Close() => CloseView();

    protected override void OnLayerAppear() => UpdateFlowerStand();

    protected override void OnFinishEnterAnimation() => ShowLevelUp();

    protected override void OnFinishResumeAnimationFrom(string? viewName, Properties? properties)
    {
        // The level-up view is not among these, so closing it does not fetch again.
        if (viewName is not ("TownFlowerStandGrow" or "TownFlowerStandDetailDialog" or "TownFlowerStandOpenEffectListDialog"))
            return;
        this.Send(new FlowerStandOverviewRequest(), _ =>
        {
            UpdateFlowerStand();
            ShowLevelUp();
        });
    }

    static void ShowLevelUp()
    {
        if (EntityRepository.Get<GuildFlowerStandEntity>().IsLevelUp)
            ViewDirector.Push(LevelUpView);
    }

    void UpdateFlowerStand()
    {
        var entity = EntityRepository.Get<GuildFlowerStandEntity>();
        var ids = entity.GetIds();
        growResetTimer.Setup(entity);
        foreach (var (index, cell) in thumbnails.Index())
        {
            // Cells beyond the number of trees are hidden and not set up: with 4 trees, index 4
            // and up stay off.
            cell.Node.SetActive(index < ids.Length);
            if (index < ids.Length)
                cell.Setup(ids[index], isEnhanced: false);
        }
    }
}
