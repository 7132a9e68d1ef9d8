namespace Korvane.Town.Live.GameEvent;

/// <summary>The quests of one area, the highest first.</summary>
public sealed class QuestLadder : Component
{
    public InfiniteGridScroll grid = null!;
    public Node emptyNotice = null!;

    TowerStageListCellModel[] models = [];

    /// <param name="firstViewModel">It scrolls there, with the one above in view.</param>
    public void Setup(TowerStageListCellModel[] models, TowerStageListCellModel? firstViewModel)
    {
        this.models = models;
        emptyNotice.SetActive(models is []);
        grid.Setup(models.Length);
        grid.ScrollToViewIndex(Math.Max(0, Array.IndexOf(models, firstViewModel) - 1), isFitToTop: true);
    }

    protected override void OnCreated() => grid.Fill<GameEventQuestListCell>(cell =>
        cell.Setup(models[cell.Index], models[cell.Index].RaidType, EntityRepository.Get<GameEventEntity>().PromotionLevel));
}
