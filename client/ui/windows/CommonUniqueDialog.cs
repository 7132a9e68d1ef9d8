namespace Pellox.Common;

/// <summary>The sheet of nearly every popup: a window with tabs and pages. The back key and a click beside it mean Back.</summary>
public sealed class CommonUniqueDialog : CommonDialogBase
{
    public CommonPushButtonGroup? tabGroup;

    /// <summary>The pages that the layout names, one for each tab.</summary>
    public List<Node> pages = [];

    /// <summary>The title follows the tab.</summary>
    public bool isSyncContentTitle;

    /// <summary>Raised for every tab in order, with whether it is the open one: on opening, and on each change.</summary>
    public readonly LayoutEvent<int, bool> onTabChanged = new();

    const string TabKey = "KeyOpenTab";

    ContentParameters[] contents = [];

    public LayoutEvent<int, bool> OnTabChanged => onTabChanged;
    public Parameters CurrentParameters { get; private set; } = new();
    public int ViewTabIndex { get; set; }

    /// <summary>The back key and a click beside it do nothing.</summary>
    public bool IsDisableBgButton { get; set; }

    /// <summary>
    /// Without parameters it opens as it did last time, or as its layout has it: on the page that was open when its screen was unloaded.
    /// </summary>
    public void Open(Parameters? parameters = null)
    {
        DisableContentObjects();
        SetSe(SeType.OpenUniqueDialog.ToCueName(), SeType.CloseUniqueDialog.ToCueName());
        StartOpening();
        CurrentParameters = parameters ?? CurrentParameters;
        if (parameters is null && Bag?.TryGetValue<int>(TabKey, out var tab) == true)
            CurrentParameters.StartTabIndex = tab;
        Set(CurrentParameters);
        ViewTabIndex = CurrentParameters.StartTabIndex;
        UpdateContentObjects();
    }

    public void OnTabChange(int index)
    {
        if (index == ViewTabIndex)
            return;
        ViewTabIndex = index;
        tabGroup?.SelectedIndex(index);
        ShowPage();
    }

    public void UpdateContentObjects()
    {
        contents = CurrentParameters.ContentParameters is [_, ..] given ? given : ContentsOfLayout();
        SetTabs(CurrentParameters.StartTabIndex);
        foreach (var content in contents)
        {
            if (contentsArea is not null && content.ContentRect?.IsAtOrBelow(contentsArea) == false)
                content.ContentRect.SetParent(contentsArea);
        }
        ShowPage();
    }

    /// <summary>Captions the tabs, hides those without a content, and selects one.</summary>
    public void SetTabs(int tabIndex)
    {
        if (tabGroup is null)
            return;
        foreach (var (index, tab) in CurrentParameters.ContentParameters is [] ? [] : tabGroup.Buttons.Index())
        {
            tab.Node.SetActive(contents.Length > 1 && index < contents.Length);
            if (contents.ElementAtOrDefault(index)?.Title is { } title)
                tab.LabelText = title;
        }
        tabGroup.SelectedIndex(tabIndex);
    }

    public void SetTabGroupActive(bool isActive) => tabGroup?.Node.SetActive(isActive);

    public void DisableContentObjects()
    {
        foreach (var content in contents)
            content.ContentRect?.SetActive(false);
    }

    /// <summary>Of the screen that is this sheet; a window within a screen always begins on its first page.</summary>
    Properties? Bag => Node.Parent?.Get<ViewLayer>()?.Properties;

    protected override void OnCreated()
    {
        base.OnCreated();
        onClosed.AddListener(() => Bag?.Delete(TabKey));
        tabGroup?.OnUpdateSelectButton.AddListener(tab => OnTabChange(tab.Index));
        Broker.Default.Subscribe<BackButtonMessage>(_ => GoBack(withClick: true)).AddTo(this);
        Broker.Default.Subscribe<BackgroundButtonMessage>(_ => GoBack(withClick: false)).AddTo(this);
    }

    ContentParameters[] ContentsOfLayout() => [.. Enumerable.Range(0, Math.Max(pages.Count, tabGroup?.Buttons.Count ?? 0))
        .Select(index => new ContentParameters(pages.ElementAtOrDefault(index), tabGroup?.Buttons.ElementAtOrDefault(index)?.LabelText))];

    void ShowPage()
    {
        var shown = contents.ElementAtOrDefault(ViewTabIndex);
        if (isSyncContentTitle && shown?.Title is { } title)
            SetTitle(title);
        if (tabGroup is not null)
            Bag?.Set(TabKey, ViewTabIndex);
        foreach (var (index, content) in contents.Index())
        {
            content.ContentRect?.SetActive(content.ContentRect == shown?.ContentRect);
            if (tabGroup is not null)
                onTabChanged.Invoke(index, index == ViewTabIndex);
        }
        contentsArea?.SetActive(true);
    }

    void GoBack(bool withClick)
    {
        if (DialogState != DialogState.Opened || IsDisableBgButton || !Node.ActiveInHierarchy)
            return;
        if (withClick && GetCommonDialogButton(ButtonType.Back) is { Button: var button })
        {
            // The key belongs to whatever lies over the answer.
            if (button is { IsActiveAndEnabled: true, IsReachable: false })
                return;
            button.PlaySe();
        }
        OnClickDialogButton(ButtonType.Back);
    }
}
