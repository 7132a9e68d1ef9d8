/*
 * Runs the gift-giving half of the tea screen, from choosing medals to the rank-up effect.
 * OpenGifts shows the panel and builds a fresh Gift, which the slider rows edit and Preview reads
 * back. OnClickDecide turns the chosen amounts into a request, asking first when points would be
 * wasted. The response then runs as a coroutine that redraws the guest, rebuilds Gift and plays
 * the effects in turn.
 */
namespace Korvane.Town.PresentParty;

public sealed partial class TownPresentPartyTopLayer
{
    const string PointExceedConfirmTitleViewName = "PointExceedConfirmTitleView";

    public Node giftPanel = null!;
    public InfiniteGridScroll sliders = null!;
    public CommonPushButton autoButton = null!;
    public CommonPushButton decideButton = null!;
    public CommonPushButton continueButton = null!;
    public PresentPartyRankupEffectAnimation rankupAnimation = null!;
    public float giftEffectSeconds = 0.7f;
    public float itemDialogDelaySeconds = 2;

    public PresentPartyGift Gift { get; private set; } = new([], 0, 0);

    /// <summary>
    /// The row callback reads Gift when it runs, so rows filled after InitializeSelectSliders has
    /// replaced it are bound to the new one.
    /// </summary>
    void InitializeGifts()
    {
        sliders.Fill<PresentPartySelectSlider>(row => row.Setup(Gift, Gift.Items[row.Index], Preview));
        continueButton.OnClickUp.AddListener(OnClose);
        autoButton.OnClickUp.AddListener(() =>
        {
            Gift.SelectAutomatically();
            sliders.Refresh(isAllCell: true);
            Preview();
            // If the automatic choice adds no points, a toast explains why instead of leaving the
            // click unanswered.
            if (Gift.GetPoint == 0)
                AskForPresent();
        });
    }

    void OpenGifts()
    {
        if (IsMaxRank)
        {
            this.ShowLocalizedToast("TownPresentPartyTopLayer-RankMaxToastMessage");
            return;
        }
        Show(DisplayType.Gift);
        InitializeSelectSliders();
        sliders.ScrollToTop();
    }

    void InitializeSelectSliders()
    {
        Gift = PresentPartyGift.For(Party, member!);
        sliders.Setup(Gift.Items.Length);
        Preview();
    }

    void Preview()
    {
        // The last gauge alone previews the points about to be given, so pointGauges must not be
        // empty.
        pointGauges[^1].Refresh(Party, member!.point, Gift.GetPoint);
        decideButton.SetColor(Gift.GetPoint > 0);
    }

    void OnClickDecide()
    {
        const string TitleKey = "TownPresentPartyTopLayer-PointExceedConfirmTitle";
        const string MessageKey = "TownPresentPartyTopLayer-PointExceedConfirmMessage";
        // Nothing chosen gives a toast, and a choice with no excess is sent at once. With an
        // Excess of 30, the question quotes 30 and only its acceptance sends the request.
        if (Gift.GetPoint == 0)
            AskForPresent();
        else if (Gift.Excess == 0)
            RequestPresent();
        else
        {
            var question = Questions.Of(PointExceedConfirmTitleViewName, TitleKey, MessageKey, "dialog_button_ok", "kettle");
            question.Message = LocalizationText.Format(MessageKey, Gift.Excess);
            this.Ask(question, RequestPresent);
        }
    }

    void AskForPresent() =>
        this.ShowLocalizedToast(Array.Exists(Gift.Items, item => item.Possession > 0) ? "tea.nothing" : "tea.none");

    void RequestPresent()
    {
        // Both lists below come from this one array, so they name the same medals in the same
        // order: one with the amount given, the other with the amount held before giving.
        var given = Array.FindAll(Gift.Items, item => item.Quantity > 0);
        var request = new PresentPartyPresentRequest
        {
            target_member_id = member!.member_id,
            present_items = [.. given.Select(item => Medals(item.MedalId, item.Quantity))],
            current_items = [.. given.Select(item => Medals(item.MedalId, ItemType.medal.ToPossession(item.MedalId)))],
        };
        this.Send(request, response => RoutineRunner.Run(OnPresentResponse(response), this), OnRefused);

        static ItemEntity Medals(int id, long quantity) => new() { type = (int)ItemType.medal, id = id, quantity = quantity };
    }

    IEnumerator OnPresentResponse(PresentPartyPresentResponse response)
    {
        // The ranks come from the totals in the response, so the comparison does not depend on
        // what the refreshed member holds.
        var (before, after) = (Party.PointToRank(response.before_point)!, Party.PointToRank(response.after_point)!);
        Refresh();
        InitializeSelectSliders();
        // Taps and the back key stay blocked through the waits and the animation. Each yield break
        // releases them, and they are released before the item dialog opens, which needs input.
        using (this.BlockTaps())
        using (this.SuppressBackKey())
        {
            guest.Receive();
            yield return Wait.Seconds(giftEffectSeconds);
            if (before == after)
            {
                guest.React(PresentPartyReactionType.present_received);
                yield break;
            }
            // The panel must be active before its animation plays. Display stays at RankUp
            // afterwards, until OnClose leaves it.
            Show(DisplayType.RankUp);
            yield return rankupAnimation.Play(before, after, () => guest.React(PresentPartyReactionType.rank_up));

            // The presents that were spent are among the updated items too.
            if (!ItemDialogUtility.IsUpdated(response.updated_items) && response.converted_items.Length == 0)
                yield break;
            yield return Wait.Seconds(itemDialogDelaySeconds);
        }
        ItemDialogUtility.StartGetFlow(
            response.updated_items, "TownPresentPartyTopLayer-ReceiveDialogTitle", "TownPresentPartyTopLayer-ReceiveDialogBody",
            response.converted_items);
    }
}
