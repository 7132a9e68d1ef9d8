/*
 * Builds the views that present gained items and units and passes them to the ViewLayerQueue. The
 * first StartGetFlow makes the received and unit views and calls the second, which adds the movie
 * and conversion views once DownloadIfNeeded calls back. The factories for movie, conversion and
 * units return null when they have nothing to show, while CreateReceivedView falls back to a text
 * dialog. IsReceived decides what counts as gained, both for that choice and for the list itself.
 */
using Korvane.Common;

namespace Pellox.Common;

/// <summary>
/// Shows what an answer has brought, one view after the other: a movie, what was converted, what was received, who has joined.
/// <see cref="ViewLayerQueueEmptyMessage"/> tells of the end.
/// </summary>
public static class ItemDialogUtility
{
    public static void StartGetFlow(
        ItemUpdatedItem[] updatedItems, string receivedTitleLocalization, string receivedBodyLocalization,
        ItemConvertedItem[]? convertedItems = null, string? convertedTitleLocalization = null, string? convertedBodyLocalization = null,
        UnitPlayerSubUnit[]? receiveSubUnits = null)
    {
        // Comparing with true turns missing converted items into false, so the note about losses
        // stays hidden.
        var received = CreateReceivedView(updatedItems, receivedTitleLocalization, receivedBodyLocalization,
            isHideTooltipDetailButton: false, receiveSubUnits, convertedItems?.HasNumOfConvertedIncludeZero() == true);
        StartGetFlow(received, updatedItems, convertedItems, convertedTitleLocalization, convertedBodyLocalization,
            CreateSubUnitAvatarView(receiveSubUnits));
    }

    /// <summary>The same with views that the caller has made; those that are null are left out.</summary>
    public static void StartGetFlow(
        IView? receivedView, ItemUpdatedItem[] updatedItems, ItemConvertedItem[]? convertedItems, string? convertedTitleLocalization,
        string? convertedBodyLocalization, IView? receiveSubUnitAvatarView) =>
        ComponentLocator.Get<DownloadSpotView>().DownloadIfNeeded(updatedItems, () =>
        {
            // Runs only in the callback of the download, so nothing is queued before that. The
            // received and unit views exist by then; the movie and conversion views are made here.
            var queue = ComponentLocator.Get<ViewLayerQueue>();
            // The order of these calls is the order of showing. A caller who wants another order
            // has to change it here, as the queue is filled in one go.
            queue.Enqueue(CreateGetMovieView(updatedItems));
            queue.Enqueue(CreateConvertView(convertedItems, convertedTitleLocalization, convertedBodyLocalization));
            queue.Enqueue(receivedView);
            queue.Enqueue(receiveSubUnitAvatarView);
            // Enqueueing only collects the views; this call sets the queue going and so must come
            // after the last of them.
            queue.Dequeue();
        });

    /// <summary>When nothing was received, it is a notice that says so.</summary>
    public static IView CreateReceivedView(
        ItemUpdatedItem[]? items, string titleLocalization, string bodyLocalization, bool isHideTooltipDetailButton = false,
        UnitPlayerSubUnit[]? receiveSubUnits = null, bool hasNumOfConvertedIncludeZero = false) => IsUpdated(items, receiveSubUnits)
        ? Create("CommonItemReceivedDialog", new CommonItemReceivedDialogProperties
        {
            DialogHead = titleLocalization,
            DialogBody = bodyLocalization,
            IsHideTooltipDetailButton = isHideTooltipDetailButton,
            HasNumOfConvertedIncludeZero = hasNumOfConvertedIncludeZero,
            ReceivedItems = [.. (items ?? []).Where(IsReceived).Select(item => item.ToCommonItemListContent())],
            ReceiveSubUnits = receiveSubUnits,
        })
        : CreateTextDialog(titleLocalization);

    /// <summary>
    /// Null items and an empty conversion both end in null, so no dialog opens without rows.
    /// </summary>
    public static IView? CreateConvertView(ItemConvertedItem[]? items, string? titleLocalization, string? bodyLocalization) =>
        items?.ToCommonItemConvertContents() is [_, ..] rows
            ? Create("CommonItemConvertDialog", new CommonItemConvertDialogProperties
            {
                DialogTitleLocalization = titleLocalization,
                DialogBodyLocalization = bodyLocalization,
                ConvertResults = rows,
            })
            : null;

    /// <summary>For the first movie among the items.</summary>
    public static IView? CreateGetMovieView(ItemUpdatedItem[] updatedItems) =>
        Array.Find(updatedItems, item => item.ItemType == ItemType.movie) is { id: not 0 } movie
            ? Create("CommonGetMovie", new GetMovieProperties { MovieId = movie.id })
            : null;

    /// <summary>
    /// OfType drops the units whose SubUnitAvatar is null. If none is left there is no view, even
    /// though units were received.
    /// </summary>
    public static IView? CreateSubUnitAvatarView(UnitPlayerSubUnit[]? receiveSubUnits) =>
        receiveSubUnits?.Select(unit => unit.SubUnitAvatar).OfType<SubUnitAvatarData>().ToArray() is [_, ..] avatars
            ? Create("CommonOpenUnitAvatar",
                new OpenUnitAvatarProperties { SubUnitAvatars = avatars, IsUnitOnly = true, IsRequestUnitOpen = false })
            : null;

    /// <summary>
    /// Only the title varies; the message is fixed to the one about the reward limit, which suits
    /// the case where CreateReceivedView finds nothing gained.
    /// </summary>
    public static IView CreateTextDialog(string titleLocalization) => Create("CommonDialog", new CommonDialogProperties
    {
        Title = LocalizationText.Get(titleLocalization),
        Message = LocalizationText.Get("ReceivedResultRewardIsLimitedOver"),
        BackButton = LocalizationText.Get("dialog_button_close"),
        Icon = "parcel",
    });

    /// <summary>
    /// One item with a gain or one unit is enough. An item with Gain 0 and no units gives false, as
    /// do two nulls, and CreateReceivedView then makes the notice.
    /// </summary>
    public static bool IsUpdated(ItemUpdatedItem[]? items, UnitPlayerSubUnit[]? receiveSubUnits = null) =>
        items?.Any(IsReceived) == true || receiveSubUnits is [_, ..];

    /// <summary>
    /// Entries with a gain of 0 or less may be in an answer as well; they are kept out of the
    /// received list.
    /// </summary>
    static bool IsReceived(ItemUpdatedItem item) => item.Gain > 0;

    /// <summary>
    /// The properties are attached before the view is handed on, because the dialog layers read
    /// them in InitializeOnce.
    /// </summary>
    static IView Create(string viewName, Properties properties)
    {
        var view = ViewDirector.Current.CreateView(viewName);
        view.Properties = properties;
        return view;
    }
}
