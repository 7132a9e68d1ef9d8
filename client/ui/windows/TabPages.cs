namespace Pellox.Common;

/// <summary>Tabs that turn the pages of a screen that is no sheet. It begins on the first.</summary>
public sealed class TabPages : Component
{
    public CommonPushButtonGroup tabs = null!;
    public List<Node> pages = [];

    public void Select(int index) => tabs.SelectedIndex(index);

    protected override void OnCreated()
    {
        tabs.OnUpdateSelectButton.AddListener(tab => Show(tab.Index));
        tabs.Initialize();
        Select(0);
    }

    void Show(int shown)
    {
        foreach (var (index, page) in pages.Index())
            page.SetActive(index == shown);
    }
}
