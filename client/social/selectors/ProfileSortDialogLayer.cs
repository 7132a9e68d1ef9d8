namespace Korvane.Town.Profile;

/// <summary>The sort sheet of a selector with two tabs, of which the borders have keys of their own.</summary>
public sealed class ProfileSortDialogLayer : SortDialogLayer
{
    public CommonSortList frameSortList = null!;
    public string frameRecordName = "";

    protected override void OnLayerAppearOnce()
    {
        var isFrame = Properties.SortViewName == frameRecordName;
        sortList.Node.SetActive(!isFrame);
        frameSortList.Node.SetActive(isFrame);
        if (isFrame)
            sortList = frameSortList;
        base.OnLayerAppearOnce();
    }
}
