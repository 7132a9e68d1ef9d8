/*
 * Lists received items in a toast, one row per kind, on top of the queue and timing of BaseToast.
 * Requests come from ShowItemToastMessage or directly through RequestDisplay; the base calls Setup
 * when a request's turn comes. Rows are copied from a prototype when needed and kept for later
 * toasts.
 */
namespace Pellox.Common;

/// <summary>The resident toast for things that came in and need no sheet of their own.</summary>
public sealed class CommonItemToast : BaseToast<CommonItemToast.RequestDisplayParameter>
{
    public Text titleText = null!;
    [Below, Prototype] public CommonItemListCell row = null!;
    public int maxMultipleContentsCount = 10;

    /// <summary>Is given the number of kinds.</summary>
    public string defaultLocalizationKey = "CommonItemToast-DefaultMessage";

    readonly List<CommonItemListCell> rows = [];

    /// <summary>
    /// An empty request is logged and never reaches the queue.
    /// </summary>
    public override void RequestDisplay(RequestDisplayParameter item)
    {
        if (item.Contents is [])
            Log.Error("An item toast was asked for without items.");
        else
            base.RequestDisplay(item);
    }

    /// <summary>
    /// A click puts the toast away unless it is still coming in.
    /// </summary>
    public override bool CheckSkip() => CurrentState != ToastState.In;

    protected override void Setup(RequestDisplayParameter item)
    {
        if (item.Contents.Length > maxMultipleContentsCount)
            Log.Warning($"The item toast shows {maxMultipleContentsCount} of {item.Contents.Length} kinds.");
        // OnUpdate only ever lowers the toast, so each new request has to raise it again here.
        Node.SetState("lowered", false);
        titleText.Value = string.IsNullOrEmpty(item.OverrideTitle)
            ? LocalizationText.Format(defaultLocalizationKey, item.Contents.Length)
            : item.OverrideTitle;
        var shown = Math.Min(item.Contents.Length, maxMultipleContentsCount);
        while (rows.Count < shown)
            rows.Add(row.Copy(row.Node.Parent));
        // Rows left from a longer toast are switched off: after five kinds, a toast of three hides
        // the last two.
        foreach (var (index, cell) in rows.Index())
        {
            cell.Node.SetActive(index < shown);
            if (index < shown)
                cell.Setup(item.Contents[index]);
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Broker.Default.Subscribe<ShowItemToastMessage>(message => RequestDisplay(new(message.Contents, message.OverrideTitle))).AddTo(this);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // It makes room for a toast of words, and stays down there rather than jump back.
        if (!IsStandby && this.IsShowingToast())
            Node.SetState("lowered", true);
    }

    public sealed class RequestDisplayParameter(IEnumerable<CommonItemListContent> contents, string? overrideTitle = null)
        : BaseToastParamter
    {
        /// <summary>
        /// Copied into an array, so changes to the caller's collection while the request waits do
        /// not show.
        /// </summary>
        public CommonItemListContent[] Contents { get; } = [.. contents];
        public string? OverrideTitle => overrideTitle;
    }
}
