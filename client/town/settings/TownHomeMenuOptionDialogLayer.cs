namespace Pellox.Town.Home;

/// <summary>The settings. Each takes effect as it changes; what concerns the server is sent on closing.</summary>
public sealed class TownHomeMenuOptionDialogLayer : ViewLayer<MenuOptionProperties>
{
    static readonly MenuOptionTabType[] PhoneTabs = [MenuOptionTabType.Notifications, MenuOptionTabType.Others];

    public CommonUniqueDialog dialog = null!;
    [Below] public List<MenuOptionTabBase> tabs = [];

    bool hasTriedToClose;

    public MenuOptionTabBase? ActiveTab => tabs.Find(tab => tab.Node.ActiveSelf);

    protected override void InitializeOnce()
    {
        dialog.OnClosed.AddListener(() => CloseView());
        dialog.OnOpened.AddListener(() => Properties.OnOpened?.Invoke());
        dialog.OnClickButton.Where(type => type == ButtonType.Back).Subscribe(_ => SaveAndClose()).AddTo(this);
        dialog.OnTabChanged.AddListener(ShowPanels);
        dialog.IsClickBackButtonAutoClose = false;
        tabs.ForEach(tab => tab.Initialize());
        dialog.Open(new Parameters { StartTabIndex = (int)Properties.FirstSelectTab });
        foreach (var hidden in Properties.HideTabs.Concat(Device.Current.IsDesktop ? PhoneTabs : []))
            dialog.tabGroup?.Buttons[(int)hidden].Node.SetActive(false);
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties) => ActiveTab?.LayerResumeFrom(viewName, properties);

    void ShowPanels(int index, bool isOpen)
    {
        if (isOpen)
            Properties.FirstSelectTab = (MenuOptionTabType)index;
        foreach (var panel in tabs.Where(tab => (int)tab.tabType == index))
        {
            panel.Node.SetActive(isOpen);
            if (isOpen)
                panel.Refresh();
        }
    }

    // A server that refuses must not hold the player here: the second time it closes anyway, and the next sign-in carries the choices.
    void SaveAndClose()
    {
        Settings.Save();
        if (hasTriedToClose || Properties.HideTabs.Contains(MenuOptionTabType.Notifications)
            || EntityRepository.GetOrNull<PushNotificationEntity>() is not { } pushSettings)
        {
            dialog.Close();
            return;
        }
        hasTriedToClose = true;
        pushSettings.RequestPushNotificationSettings(() => dialog.OrNull()?.Close());
    }
}
