/*
 * Plays the banner that closes a battle, filling in the optional parts that the layout provides.
 * The public Play and PlayForMultiPvp methods lead to Begin, which sets the name, portrait node
 * and sound and starts the base class's timeline; portrait, voice, reward and tag are handled
 * around it. The overload that takes just a win rate and seconds jumps straight to the final
 * picture. Cast faces are set separately through SetCast.
 */
using static Pellox.Common.AvatarLargeMask;

namespace Korvane.Town.Battle;

/// <summary>The banner of a win or a loss, with whatever its layout has room for: a portrait, rewards, finds, a tag.</summary>
public sealed class ResultEffect : ResultEffectBase
{
    [Prototype] public ResultReward? rewardTemplate;
    public ResultDropItemList? resultDropItemList;
    public Text? deckNameText;
    public Node? deckNameRoot;
    public AvatarLargeMask? avatarLarge;
    public Text? winRateAndBattleSecondsText;
    public Text? tagText;

    /// <summary>Those who stood in Front at the end.</summary>
    public List<AvatarThumbnail> castFaces = [];

    ComponentPool? rewardPool;
    /// <summary>
    /// The tag's key as the layout had it, kept from the first SetTag so that a later call without
    /// a key can bring it back.
    /// </summary>
    string? defaultTagLocalizationKey;

    public bool HasPortrait => avatarLarge is { Node.ActiveSelf: true };

    /// <param name="subUnitId">Who is shown; 0 for nobody.</param>
    public void Play(
        bool isWin, GameMode gameMode, string deckName, int subUnitId, IReadOnlyList<ResultReward.Parameter>? rewardParameters = null,
        int winRate = 0, int battleSeconds = 0, string? tagLocalizationKey = null, Action? done = null)
    {
        // An empty list matters too: it takes back the lines of an earlier showing and clears the
        // "rewarded" state.
        SetReward(rewardParameters ?? []);
        Show(isWin, gameMode, deckName, subUnitId, isSkinEnable: true, done);
        winRateAndBattleSecondsText?.Format(winRate, battleSeconds);
        SetTag(tagLocalizationKey);
    }

    /// <summary>With what a Finale has brought.</summary>
    public void Play(
        bool isWin, GameMode gameMode, string deckName, int subUnitId, ProduceReward reward,
        IReadOnlyCollection<ProduceStageBase.ItemInfo>? stageDropItems, bool isSkinEnable, Action? done = null)
    {
        Show(isWin, gameMode, deckName, subUnitId, isSkinEnable, done);
        // Comes after Show, which hides the panel before showing it again. A list inside the panel
        // would lower its tap blocker on being hidden, and the reveal would not start.
        resultDropItemList?.Setup(reward, stageDropItems);
    }

    /// <summary>Shows the finished panel again, without a sound.</summary>
    public void Play(int winRate, int battleSeconds)
    {
        // Bypasses Begin, so no callback is registered, and portrait, rewards and tag stay as they
        // were.
        Node.SetActive(true);
        deckNameRoot?.SetActive(false);
        winRateAndBattleSecondsText?.Format(winRate, battleSeconds);
        Skip();
    }

    public void PlayForMultiPvpWin(string deckName, int subUnitId, string tagLocalizationKey)
    {
        Show(isWin: true, GameMode.multi_pvp, deckName, subUnitId, isSkinEnable: false, done: null);
        SetTag(tagLocalizationKey);
    }

    public void PlayForMultiPvpLose(string deckName, int[] subUnitIds, bool isBreakMode, string tagLocalizationKey)
    {
        // Without sub-units the portrait node is hidden and the panel takes the "alone" state.
        Begin(GameMode.multi_pvp, deckName, SeType.FailedCharacterResult, hasPortrait: subUnitIds.Length > 0, done: null);
        SetTag(tagLocalizationKey);
        if (avatarLarge is null)
            return;
        avatarLarge.SetupRandomInSubUnits(subUnitIds, FaceType.Sad, isBreakMode, out var shown);
        // The character is drawn at random, so the voice must use the id that the portrait
        // reports.
        PlayVoice(GameMode.multi_pvp, isWin: false, shown);
    }

    public void SetCast(Avatar[] cast)
    {
        // Zip stops at the shorter side: with 5 faces and 3 avatars, 3 faces are filled and the
        // other 2 stay as they are.
        foreach (var (face, avatar) in castFaces.Zip(cast))
        {
            face.Node.SetActive(true);
            face.Setup(new AvatarThumbnailModel(avatar));
            face.Node.SetState(States.Grey, !avatar.IsAlive);
        }
    }

    public void SetReward(IReadOnlyList<ResultReward.Parameter> parameters)
    {
        // A layout without a template has no reward lines, and its "rewarded" state is left alone.
        if (rewardTemplate is null)
            return;
        (rewardPool ??= new(rewardTemplate)).ReturnAll();
        foreach (var parameter in parameters)
            rewardPool.Get<ResultReward>().Setup(parameter);
        Node.SetState("rewarded", parameters.Count > 0);
    }

    void Show(bool isWin, GameMode gameMode, string deckName, int subUnitId, bool isSkinEnable, Action? done)
    {
        // Null either when nobody is to be shown or when the layout has no portrait; sound, layout
        // state and voice all follow from this one value.
        var portrait = subUnitId == 0 ? null : avatarLarge;
        // Order matters: a win in a layout with a drop list gets the item sound, with or without a
        // portrait. A loss ignores the list.
        var sound = (isWin, portrait) switch
        {
            (true, _) when resultDropItemList is not null => SeType.SuccessItemIconResult,
            (true, null) => SeType.SuccessResult,
            (true, _) => SeType.SuccessCharacterResult,
            (false, null) => SeType.FailedResult,
            (false, _) => SeType.FailedCharacterResult,
        };
        Begin(gameMode, deckName, sound, portrait is not null, done);
        if (portrait is null)
            return;
        // A win shows the given sub-unit. A loss shows a random one of the deck and overwrites
        // subUnitId, so there the argument decides only whether a portrait appears.
        if (isWin)
            portrait.Setup(
                subUnitId, faceType: FaceType.Happy,
                skinId: isSkinEnable ? ComponentLocator.Get<AvatarSkinSettings>().ChosenSkinId(subUnitId) : null);
        else
            portrait.SetupRandomInDeck(gameMode, FaceType.Sad, isBreakMode: true, out subUnitId, isSkinEnable: true);
        // Last, because after a loss the speaker is known only once the portrait has been drawn.
        PlayVoice(gameMode, isWin, subUnitId);
    }

    void Begin(GameMode gameMode, string deckName, SeType sound, bool hasPortrait, Action? done)
    {
        deckNameRoot?.SetActive(deckName != "");
        deckNameText?.Value = deckName;
        // HasPortrait reads this node's state afterwards, so it has to be set on each showing,
        // also to hide an earlier portrait.
        avatarLarge?.Node.SetActive(hasPortrait);
        Node.SetState("alone", !hasPortrait);
        UISounds.Play(sound);
        Play(gameMode, done);
    }

    void SetTag(string? key)
    {
        // Has to run before the key is replaced. After SetTag("a"), SetTag(null) thus returns to
        // the layout's own text and not to "a".
        defaultTagLocalizationKey ??= tagText?.LocalizationKey;
        tagText?.SetLocalizationKey(string.IsNullOrEmpty(key) ? defaultTagLocalizationKey! : key);
    }
}
