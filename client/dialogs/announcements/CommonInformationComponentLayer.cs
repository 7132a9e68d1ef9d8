/*
 * Turns its properties into a list of sources, one per tab, and fills a tab's page the first time
 * that tab opens. InitializeOnce reads the sources and subscribes before OnLayerAppearOnce opens
 * the dialog; the dialog's tab event then leads through OnTabChanged to Create, at once for direct
 * text and after a request otherwise. If a request is given up, hasFailed makes OnUpdate close the
 * dialog and makes the closing answer ask for a refresh.
 */
using Korvane.Common.Information;

namespace Korvane.Common;

/// <summary>Shows an announcement, or any text in its markup; or several as tabs, each fetched when it is first opened.</summary>
public sealed class CommonInformationComponentLayer : ViewLayer<CommonInformationPropertiesBase>
{
    public const string ViewName = "CommonInformationComponent";

    public CommonUniqueDialog dialog = null!;
    public InformationComposer composer = null!;

    /// <summary>One for each tab.</summary>
    public List<ScrollArea> dialogContents = [];

    readonly HashSet<int> openedTabs = [];
    (string Title, InformationType Type, string Value)[] sources = [];
    bool hasFailed;

    public static void Open(int informationId) =>
        ViewDirector.Push(ViewName, new CommonInformationProperties { InformationId = informationId });

    protected override void InitializeOnce()
    {
        // Capped at the pages there are, so that a source's index is valid for dialogContents too.
        sources = [.. ReadSources().Take(dialogContents.Count)];
        dialogContents.ForEach(content => content.Node.SetActive(false));
        dialog.OnTabChanged.Subscribe(tab => OnTabChanged(tab.Item1, tab.Item2)).AddTo(this);
        dialog.OnClosed.Subscribe(_ => CloseView(hasFailed ? new PopCommonInformationProperties { IsRefresh = true } : null)).AddTo(this);
    }

    protected override void OnLayerAppearOnce()
    {
        // Comes of properties with no text, no id above 0 and no complete tab.
        if (sources is [])
        {
            Log.Error("記事IDの指定が正しくありません。CommonInformationPropertiesに渡すパラメータを確認してください。");
            CloseView();
            return;
        }
        dialog.Open(new Parameters(
            title: Properties.DialogTitle is { Length: > 0 } title ? title : null,
            startTabIndex: Properties.As<CommonInformationUseTabProperties>().StartTabIndex,
            contentParameters: [.. sources.Select((source, index) => new ContentParameters(dialogContents[index].Node, source.Title))]));
    }

    // A text that was given up leaves nothing to read. The dialog that says why comes first.
    protected override void OnUpdate()
    {
        if (hasFailed && dialog.DialogState == DialogState.Opened && ViewDirector.IsIdle)
            dialog.Close(isPlayCloseSe: false);
    }

    IEnumerable<(string, InformationType, string)> ReadSources()
    {
        var tabs = Properties.As<CommonInformationUseTabProperties>();
        // The first match wins, and an InformationId counts only without tab titles. Zip ends with
        // the shortest array, so three titles with two types make two tabs.
        return Properties.As<CommonInformationProperties>() switch
        {
            { DirectBodyText: { Length: > 0 } text } => [("", InformationType.DirectBodyText, text)],
            { BodyTextId: { Length: > 0 } id } => [("", InformationType.BodyTextId, id)],
            { InformationId: > 0 and var id } when tabs.TabTitles is [] => [("", InformationType.InformationId, $"{id}")],
            _ => tabs.TabTitles.Zip(tabs.Types, tabs.ContentValues),
        };
    }

    void OnTabChanged(int index, bool isOpen)
    {
        // Add is false for a tab seen before, so its text is neither fetched nor composed twice.
        if (!isOpen || !openedTabs.Add(index))
            return;
        var (_, type, value) = sources[index];
        if (type == InformationType.DirectBodyText)
            Create(index, value);
        else if (type == InformationType.BodyTextId)
            Fetch(new AnnouncementGetTextRequest { body_text_id = value }, response => Create(index, response.body_text));
        else
        {
            if (!int.TryParse(value, out var id))
                Log.Error($"RefreshUseTab : Idに変換出来ません({value})");
            // This response carries the announcement's details too, and passing them on gives the
            // page its header.
            Fetch(
                new AnnouncementGetAnnouncementTextRequest { announcement_id = id },
                response => Create(index, response.announcement_text.body_text, response.announcement_text));
        }
    }

    /// <summary>
    /// Shared by both kinds of request, so that giving up on either sets hasFailed.
    /// </summary>
    void Fetch<TRequest, TResponse>(IRequest<TRequest, TResponse> request, Action<TResponse> onResponse)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : class, IResponse<TRequest, TResponse>, new() =>
        this.Send(request, onResponse, onGivenUp: () => hasFailed = true);

    /// <summary>
    /// The page is filled first, so that "ready" plays over blocks that are already there.
    /// </summary>
    void Create(int index, string bodyText, AnnouncementAnnouncementText? info = null)
    {
        composer.Compose(dialogContents[index].Content, bodyText, info);
        UIAnimator.PlayAnimation(dialogContents[index].Node, "ready");
    }
}
