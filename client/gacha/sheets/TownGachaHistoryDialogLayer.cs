namespace Korvane.Town.Gacha.Top;

public sealed class TownGachaHistoryDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public GachaHistoryList list = null!;

    protected override void OnLayerAppearOnce()
    {
        dialog.OnClosed.AddListener(() => CloseView());
        if (EntityRepository.GetOrNull<GachaHistoryEntity>()?.Get() is [_, ..] cached)
            Open(cached);
        else
            this.SendFirst(new GachaHistoryRequest(), response => Open(response.histories));
    }

    static string SourceOf(GachaHistory history) => history.AppearanceSourceType.ToName() is { Length: > 0 } source
        ? LocalizationText.Format("gacha.history.source", source, history.GachaName)
        : history.GachaName;

    void Open(GachaHistory[] histories)
    {
        dialog.Open();
        list.Setup(histories.Select(history => new GachaHistoryEntry(history.item_entity, SourceOf(history), history.InsertedAt)));
    }
}
