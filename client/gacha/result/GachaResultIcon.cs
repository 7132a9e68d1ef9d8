/*
 * Shows one reward as a card that passes through three stages. Setup fills it but hides its body,
 * PlayEffect or SkipEffect uncovers it, and EnableIconInfo adds the marks, usually through a
 * message published by the result layer. ShowInfo serves both the hidden and the marked stage from
 * the stored Reward.
 */
using Korvane.Town.Gacha.Messages;

namespace Korvane.Town.Gacha.Result;

/// <summary>The card of one reward. It keeps its place while it is still to be dealt.</summary>
public sealed class GachaResultIcon : Component
{
    public Timeline playableDirector = null!;
    public Node body = null!;
    public GachaPrize prize = null!;
    public Text noteText = null!;
    public CommonItemTypeThumbnail conversionItemTypeThumbnail = null!;
    public Node specialObject = null!;
    public Text specialText = null!;
    public Node? gachaPointObject;
    public Text? gachaPointText;
    public Node? bonusPointObject;
    public Text? bonusPointText;

    public IGachaExecuteReward Reward { get; private set; } = null!;
    public bool IsPlaying => playableDirector.IsPlaying;

    /// <summary>What it means for the player, in a few words.</summary>
    public static string NoteOn(IGachaExecuteReward reward) => reward switch
    {
        { ConversionItem: { Quantity: > 0 } instead } => LocalizationText.Format("gacha.card.instead", instead.Quantity),
        { Item.Type: not ItemType.sub_unit_fragment } => LocalizationText.Format("things.times", reward.Item.Quantity),
        GachaExecuteRewardInfo { IsSpecial: true } => LocalizationText.Get("gacha.card.joins"),
        _ => LocalizationText.Format("gacha.card.stubs", reward.Item.Quantity),
    };

    /// <summary>
    /// Reward is stored first because ShowInfo, called at the end, reads it.
    /// </summary>
    public void Setup(IGachaExecuteReward reward)
    {
        Reward = reward;
        prize.Setup(reward.Item.Type, reward.Item.Id, reward.Item.Quantity);
        noteText.Value = NoteOn(reward);
        // A fragment that is not special belongs to somebody the player already has; other items
        // never get this state.
        Node.SetState("known", reward is { IsSpecial: false, Item.Type: ItemType.sub_unit_fragment });
        GachaResultAnimation.ShowLook(Node, reward.EffectType);
        playableDirector.Stop();
        // Hiding the body rather than Node leaves the card's place in the grid taken.
        body.SetActive(false);
        ShowInfo(false);
    }

    public void PlayEffect()
    {
        body.SetActive(true);
        playableDirector.Play();
    }

    /// <summary>
    /// Jumps to the last frame: the body is shown, the timeline is stopped, its time is set to the
    /// end, and Rebuild applies that pose. Being stopped, the card no longer counts as playing.
    /// </summary>
    public void SkipEffect()
    {
        body.SetActive(true);
        playableDirector.Stop();
        playableDirector.Time = playableDirector.Duration;
        playableDirector.Rebuild();
    }

    /// <summary>The marks that come once all cards lie: new or featured, points, and what it has become.</summary>
    public void EnableIconInfo() => ShowInfo(true);

    /// <summary>
    /// Every card listens for itself, so one message marks them all at once. The subscription ends
    /// with the component.
    /// </summary>
    protected override void OnCreated() => TownBroker.Current.Subscribe<EnableIconInfoMessage>(_ => EnableIconInfo()).AddTo(this);

    void ShowInfo(bool isShown)
    {
        // Picks the wording only; whether the badge is seen depends on IsSpecial. A special
        // fragment reads as new, any other special reward as the featured prize.
        var isNewcomer = Reward is GachaExecuteRewardInfo { Item.Type: ItemType.sub_unit_fragment };
        specialObject.SetActive(isShown && Reward.IsSpecial);
        specialText.SetLocalizationKey(isNewcomer ? "badge.new" : "gacha.card.top");
        // The point nodes are optional, so a card laid out without them skips these steps.
        gachaPointObject?.SetActive(isShown && Reward.TreasureChestPoint > 0);
        gachaPointText?.Set(Reward.TreasureChestPoint);
        bonusPointObject?.SetActive(isShown && Reward.FragmentRewardPoint > 0);
        bonusPointText?.Set(Reward.FragmentRewardPoint);

        // A conversion of quantity 0 counts as none, the same rule NoteOn follows.
        var conversion = Reward.ConversionItem is { Quantity: > 0 } item ? item : null;
        prize.thumbnail.SetEnableTooltip(Reward.Item.Quantity > 0);
        // The original greys out only when the marks are shown, so the card is dealt in full
        // colour first.
        prize.thumbnail.Node.SetState(States.Grey, isShown && conversion is not null);
        conversionItemTypeThumbnail.Node.SetActive(isShown && conversion is not null);
        if (conversion is not null)
            conversionItemTypeThumbnail.Setup(conversion.Type, conversion.Id, conversion.Quantity);
    }
}
