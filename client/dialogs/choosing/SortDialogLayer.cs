namespace Pellox.Common;

/// <summary>The sort sheet of any list. Its layout names the keys, in the order of the list's sort types.</summary>
public class SortDialogLayer : ViewLayer<SortDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public CommonSortList sortList = null!;

    ListDialogExitProperties? answer;

    protected override void OnLayerAppearOnce()
    {
        sortList.Initialize(Properties.SortViewName ?? View!.Name);
        dialog.OnAnswer(ButtonType.Normal1, Apply);
        dialog.OnClosed.AddListener(() => CloseView(answer));
        dialog.Open();
    }

    void Apply()
    {
        sortList.SaveSortData();
        answer = new() { IsChanged = sortList.IsChanged };
        dialog.Close();
    }
}
