/*
 * Sends the claim when the layer first appears and fills the view from the response in Show. The
 * total in getQuantity decides the face, the voice and the number counted up, so it is set before
 * anything else reads it. From there the timeline leads: its events arrive in OnTimelineEvent,
 * which speaks and starts the count, and its end reveals the close button.
 */
namespace Korvane.Town.ProduceEarn;

/// <summary>Claims the earn time as it opens, and shows what each unit has brought in.</summary>
public sealed class TownProduceEarnReceivedLayer : ViewLayer
{
    public const ItemType GetItemType = ItemType.export_hime;
    public const string CountUpEventId = nameof(CountUpEventId);
    public const string VoiceEventId = nameof(VoiceEventId);

    public Node contents = null!;
    public CommonPushButton closeButton = null!;
    public Timeline timelineDirector = null!;
    public AvatarLargeMask avatarLarge = null!;
    public Text itemNameText = null!;
    public Text quantityText = null!;
    public Text pointText = null!;
    [Below] public List<ProduceEarnAvatarThumbnail> thumbnails = [];
    public Text multiPvpRankingRankText = null!;
    public Text multiPvpRankingBonusText = null!;
    public Text pvpExRankingRankText = null!;
    public Text pvpExBonusText = null!;
    public float quantityAnimationDuration = 0.8f;

    /// <summary>Up to this much, the hat is a disappointment.</summary>
    public int lowBorderQuantity;

    public int voiceId;
    public string lowVoiceCueName = "";
    public string highVoiceCueName = "";

    /// <summary>
    /// Token energy given up by the units together, kept in a field because the timeline events
    /// need it after Show has returned.
    /// </summary>
    int getQuantity;

    /// <summary>
    /// The border itself is still low: with a border of 10, a claim of 10 is low and 11 is not.
    /// </summary>
    bool IsLow => getQuantity <= lowBorderQuantity;

    protected override void OnLayerAppearOnce()
    {
        Broker.Default.Subscribe<UITimelineMessage>(OnTimelineEvent).AddTo(this);
        closeButton.OnClickUp.AddListener(() => CloseView());
        // Copied before the request goes out, because the claim may empty the deck and the
        // thumbnails still have to show who earned.
        int[] deckIds = [.. EntityRepository.Get<PlayerProduceEarnEntity>().InDeckPlayerSubUnitIds];
        this.SendFirst(new EarnProduceExchangeRequest(), response => Show(response, deckIds));
    }

    /// <summary>
    /// What a unit gave is the drop in its energy: from 80 to 65 makes 15.
    /// </summary>
    static int QuantityOf(EarnProduceConsumptionTokenEnergy given) => given.before_token_energy - given.after_token_energy;

    void Show(EarnProduceExchangeResponse response, int[] deckIds)
    {
        contents.SetActive(true);
        getQuantity = response.consumption_token_energies.Sum(QuantityOf);
        quantityText.Set(0);
        itemNameText.Set(GetItemType.ToName(0));
        pointText.Set(response.score);
        avatarLarge.Setup(voiceId, faceType: IsLow ? AvatarLargeMask.FaceType.Sad : AvatarLargeMask.FaceType.Happy);
        // Going through the ids first keeps the order of the deck whatever order the response has.
        // An id that the response lacks is left out, and the units after it move up.
        var units = deckIds.SelectMany(id => response.player_sub_units.Where(unit => unit.id == id)).ToList();
        foreach (var (index, thumbnail) in thumbnails.Index())
        {
            var unit = units.ElementAtOrDefault(index);
            // For a thumbnail without a unit the id is null and matches no entry, so the sum is 0.
            // Several entries for one unit are added up.
            var given = response.consumption_token_energies.Where(one => one.player_sub_unit_id == unit?.id).Sum(QuantityOf);
            thumbnail.Setup(unit is null ? null : ProduceEarnUnitModel.InSlot(unit), given);
        }
        ShowRankings();
        SeType.TokenPowerReceive.Play();
        TimelinePlayer.PlayEffect(timelineDirector, () =>
        {
            // The way out opens when the timeline ends, and the notice of an emptied deck waits
            // for the same moment, so it does not cover the show.
            closeButton.Node.SetActive(true);
            if (response.earn_deck_player_sub_unit_ids is [])
                this.ShowLocalizedToast("EarnProduceDeckResetToast");
        });
    }

    void ShowRankings()
    {
        var (round, cup) = (EntityRepository.Get<MultiPvpEntity>().Overview, EntityRepository.Get<PvpExEntity>());
        // Absence is tested first, so a week without play is not shown as a rank. Among those who
        // played, legend1 alone gets the wording for a place.
        var roundKey = !round.is_played_last_week ? "busking.absent"
            : round.LeagueType == MultiPvpLeagueType.legend1 ? "busking.place" : "busking.round.unplaced";
        multiPvpRankingRankText.Value = LocalizationText.Format(roundKey, round.league_ranking);
        multiPvpRankingBonusText.Set(round.EarnBonus);
        // Null when there is no entry for the player, which then selects the unplaced wording.
        var cupPlace = cup.GetMySelfLastWeepTopPlayer()?.ranking;
        pvpExRankingRankText.Value = LocalizationText.Format(cupPlace is null ? "busking.cup.unplaced" : "busking.place", cupPlace);
        pvpExBonusText.Set(cup.EarnBonus);
    }

    void OnTimelineEvent(UITimelineMessage message)
    {
        // Timeline messages share one broker, so those of other timelines must be dropped, or they
        // could start the voice and the count here.
        if (message.OwnerObject != timelineDirector.Node)
            return;
        if (message.IsMatchUIEvent(VoiceEventId))
            VoiceExtensions.Speak(voiceId, IsLow ? lowVoiceCueName : highVoiceCueName);
        else if (message.IsMatchUIEvent(CountUpEventId))
        {
            multiPvpRankingBonusText.Node.SetActive(true);
            pvpExBonusText.Node.SetActive(true);
            Tweens.To(this, () => 0, quantity => quantityText.Set(quantity), getQuantity, quantityAnimationDuration).SetEase(Ease.Linear);
        }
    }
}
