/*
 * Lets the player leaf through pages in a dialog and holds back closing until the last one has
 * been reached. The arrows only move the scroll; its page change event then leads to SetPage,
 * which alone updates arrows, number and closing. The dialog's closed event finally closes the
 * view.
 */
namespace Korvane.Tutorial;

/// <summary>A picture book. Unless it was asked for, it closes only after its last page has been seen.</summary>
public sealed class TutorialTipsDialogLayer : ViewLayer<TipsPropertiesBase>
{
    public CommonUniqueDialog dialog = null!;
    public Text headingText = null!;
    public Text pageText = null!;
    public InfiniteGridScroll scroll = null!;
    public FixedScroll fixedScroll = null!;
    public CommonPushButton leftButton = null!;
    public CommonPushButton rightButton = null!;

    /// <summary>
    /// Stays true once set, so leafing back from the last page doesn't lock the dialog again.
    /// </summary>
    bool isViewLastPage;

    bool CanClose => isViewLastPage || Properties.IsCommon;

    protected override void OnLayerAppearOnce()
    {
        var pages = Properties.Pages;
        headingText.Value = Properties.Title;
        scroll.Fill<TutorialTipsCell>(cell => cell.Setup(pages[cell.Index]));
        scroll.Setup(pages.Length);
        fixedScroll.SetMaxPage(pages.Length);
        fixedScroll.OnPageChange.AddListener(SetPage);
        leftButton.OnClickUp.AddListener(() => fixedScroll.PreviousPage());
        rightButton.OnClickUp.AddListener(fixedScroll.NextPage);
        // The first page is set by hand, before the dialog opens, so that arrows and closing state
        // are right from the start.
        SetPage(0);

        dialog.OnAnswer(ButtonType.Back, OnClickBack);
        dialog.OnClosed.AddListener(() => CloseView());
        dialog.Open(new(Properties.DialogTitle));
    }

    void SetPage(int newPage)
    {
        var count = Properties.Pages.Length;
        // Counts from 1 and stays within the pages: index 0 of 3 gives 1, index 5 gives 3. Without
        // pages it is 0, which equals the count and so allows closing.
        var number = Math.Min(Math.Max(newPage, 0) + 1, count);
        leftButton.Node.SetActive(number > 1);
        rightButton.Node.SetActive(number < count);
        pageText.Format(number, count);

        isViewLastPage |= number == count;
        dialog.IsClickBackButtonAutoClose = CanClose;
        dialog.SetButtonInteractableColorByType(ButtonType.Back, CanClose);
        // Runs on each arrival at the last page, not just the first; a single page triggers it
        // during setup.
        if (number == count)
            Properties.OnLastPageAction?.Invoke();
    }

    void OnClickBack()
    {
        if (!CanClose)
            this.ShowLocalizedToast("TutorialTipsDialogLayer-Toast");
    }
}

public sealed class TutorialTipsCell : InfiniteGridCell
{
    public UITextureLoader image = null!;

    public void Setup(ITipsPage page)
    {
        if (page.IsRawAssets)
            image.ShowFile(page.ResourcePath);
        else
            image.Show(page.ResourcePath);
    }
}
