/*
 * Keeps the list of debug pages and shows the text of the current one. ShowPage is the one way to
 * change pages, whether the keys, the menu or RemovePage ask for it. The text is read again on
 * each change, on an UpdateDebugPageViewText message, and every frame for pages that want it.
 * Create returns the running book or loads it from its template.
 */
namespace Pellox.Development;

/// <summary>Asks the book to read its page again.</summary>
public readonly record struct UpdateDebugPageViewText;

/// <summary>The developers' look inside the running game, a page at a time. It also listens for their keys.</summary>
public sealed class DebugBook : Component
{
    public const string EmptyPageName = "非表示";

    public Node goPage = null!;
    public Text titleText = null!;
    public Text text = null!;

    /// <summary>
    /// The empty page stays at position 0, as RemovePage refuses it. CurrentPage falls back on it,
    /// and F4 counts on its place.
    /// </summary>
    readonly List<PageInfo> pages = [new(EmptyPageName, null)];
    /// <summary>
    /// The page that F3 brings back after hiding.
    /// </summary>
    string lastRead = ViewStackPage.Name;

    public IReadOnlyList<PageInfo> Pages => pages;
    public PageInfo CurrentPage { get => field ?? pages[0]; private set; }

    public static DebugBook Create() =>
        ComponentLocator.GetOrNull<DebugBook>() ?? BuiltIn.Load<Template>(nameof(DebugBook))!.Instantiate<DebugBook>();

    public void AddPage(PageInfo page)
    {
        // Pages are found by name, so an empty or repeated name is logged and not added.
        if (string.IsNullOrEmpty(page.Name))
            Log.Error("Nameを設定してください");
        else if (pages.Exists(other => other.Name == page.Name))
            Log.Error("同じNameのものは登録できません");
        else
            pages.Add(page);
    }

    public void ShowPage(string pageName)
    {
        if (!IsName(pageName))
            return;
        if (pages.Find(page => page.Name == pageName) is not { } next)
        {
            Log.Error($"{pageName}というPageは存在しません");
            return;
        }
        // Both handlers run before CurrentPage changes, so they still see the old page there.
        // Showing the current page again runs both as well.
        CurrentPage.OnUnSelect?.Invoke();
        next.OnSelect?.Invoke();
        CurrentPage = next;
        if (pageName != EmptyPageName)
            lastRead = pageName;
        titleText.Value = $"{pageName}   {pages.IndexOf(next)}/{pages.Count - 1}   F4 next · F3 hide";
        UpdateViewText();
    }

    public void RemovePage(PageInfo page) => RemovePage(page.Name);

    public void RemovePage(string pageName)
    {
        if (!IsName(pageName) || pageName == EmptyPageName)
            return;
        // Leaving the page first runs its OnUnSelect and keeps CurrentPage from pointing at a
        // removed page.
        if (CurrentPage.Name == pageName)
            ShowPage(EmptyPageName);
        if (lastRead == pageName)
            lastRead = ViewStackPage.Name;
        pages.RemoveAll(page => page.Name == pageName);
    }

    protected override void OnCreated()
    {
        Node.SurviveSceneLoads();
        pages.AddRange(
        [
            ViewStackPage.Page, EntitiesPage.Page, new MessagesPage().Page,
            DownloaderInfo.Page, TaskInfo.Page, ViewInfo.Views, ViewInfo.AllViews,
        ]);
        Broker.Default.Receive<UpdateDebugPageViewText>().Subscribe(_ => UpdateViewText()).AddTo(this);
    }

    protected override void OnLateUpdate()
    {
        if (Deployment.IsDevelopment)
            ReadKeys();
        if (CurrentPage.IsUpdateEveryFrame)
            UpdateViewText();
    }

    /// <summary>
    /// Gives the open page its OnUnSelect when the book goes, too.
    /// </summary>
    protected override void OnDestroyed() => CurrentPage.OnUnSelect?.Invoke();

    static bool IsName(string pageName)
    {
        if (string.IsNullOrEmpty(pageName))
            Log.Error("空のPageNameです");
        return !string.IsNullOrEmpty(pageName);
    }

    /// <summary>
    /// F4 goes round without the empty page. With 8 pages, position 3 leads to 3 % 7 + 1 = 4, and
    /// position 7 leads to 7 % 7 + 1 = 1.
    /// </summary>
    void ReadKeys()
    {
        var isOpen = CurrentPage.Name != EmptyPageName;
        if (Input.WasPressed(Key.F1))
            DebugPanel.Toggle();
        else if (Input.WasPressed(Key.F2))
            DevGalleryLayer.Toggle();
        else if (Input.WasPressed(Key.F3))
            ShowPage(isOpen ? EmptyPageName : lastRead);
        else if (Input.WasPressed(Key.F4) && isOpen)
            ShowPage(pages[pages.IndexOf(CurrentPage) % (pages.Count - 1) + 1].Name);
    }

    void UpdateViewText()
    {
        // A page without a text source, such as the empty one, gives an empty text, which hides
        // the whole page node.
        text.Value = CurrentPage.ViewText?.Invoke() ?? "";
        goPage.SetActive(text.Value is not "");
    }
}
