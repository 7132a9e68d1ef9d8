namespace Korvane.Town.Present;

/// <summary>The presents that were taken lately.</summary>
public sealed class TownPresentHistoryDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll gridScroll = null!;
    public Node goEmptyMessage = null!;
    public Text storage = null!;

    protected override void OnLayerAppearOnce() =>
        this.SendFirst(new PresentHistoryRequest(), response => Show(response.presents));

    void Show(PresentPresent[] presents)
    {
        goEmptyMessage.SetActive(presents is []);
        storage.SetOrHide(presents is [] ? null : presents.Length);
        gridScroll.Fill<PresentCell>(cell => cell.Setup(presents[cell.Index], PresentCellType.History));
        gridScroll.Setup(presents.Length);
        dialog.OnClosed.AddListener(() => CloseView());
        dialog.Open();
    }
}
