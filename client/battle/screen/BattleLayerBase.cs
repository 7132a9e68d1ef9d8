using LinqEx;

namespace Korvane.Town.Battle;

/// <summary>
/// A screen that shows a battle while it is played back. It decides nothing: the playback has changed the avatars before it calls.
/// </summary>
public abstract partial class BattleLayerBase : ViewLayer<BattleProperties>
{
    const string DefaultBgmCue = "battle";

    /// <summary>The result's panel has a sound of its own, which comes first.</summary>
    const float PanelSoundSeconds = .9f;

    public BattleSetting battleSetting = new();
    public BattleLog log = null!;
    public Turn turn = null!;
    public AppealGauge appealGauge = null!;
    public StartEffect startEffect = null!;
    public AvatarRow playerRow = null!;
    public AvatarRow enemyRow = null!;
    public List<CastCard> castCards = [];
    public BossSkeletonUnit? bossSkeletonUnit;
    public CommonPushButton supportPlayerButton = null!;
    public CommonPushButton supportEnemyButton = null!;
    public SupportAvatarCounter supportPlayerCounter = null!;
    public SupportAvatarCounter supportEnemyCounter = null!;
    public AvatarStatusDialog? avatarStatusDialog;
    public SupportAvatarDialog? supportAvatarDialog;

    Avatar[] supportPlayerAvatars = [];
    Avatar[] supportEnemyAvatars = [];

    public BattleLog Log => log;
    public BattleSetting BattleSetting => battleSetting;
    public StartEffect StartEffect => startEffect;
    public SkeletonCutIn SkeletonCutIn => skeletonCutIn;

    /// <summary>Some figure is still on its way. One that cannot be had does not count.</summary>
    public bool IsLoadingSkeleton =>
        skeletonCutIn.IsLoading || bossSkeletonUnit is { IsLoading: true } || Thumbnails.Any(thumbnail => thumbnail.IsLoading);

    /// <summary>Those who stand on the boards, the player's first.</summary>
    public IEnumerable<BattleAvatarThumbnail> Thumbnails => playerRow.Thumbnails.Concat(enemyRow.Thumbnails);

    public virtual string GetBgmCue() => Properties.BgmCue is { Length: > 0 } cue ? cue : DefaultBgmCue;

    /// <summary>Stands both casts on the boards as they are now. Whatever was in the air is dropped.</summary>
    public void SetAvatar(
        Avatar[] playerAvatars, Avatar[] enemyAvatars, Avatar[] supportPlayers, int supportPlayerMax, Avatar[] supportEnemies,
        int supportEnemyMax, bool isEnabledBossSkeletonUnit)
    {
        DropPendingActions();
        playerRow.Show(playerAvatars, OverridePathOf);
        enemyRow.Show(enemyAvatars, OverridePathOf, isEnabledBossSkeletonUnit ? bossSkeletonUnit : null);
        // They share a row, and a name has to know its room.
        foreach (var (index, card) in castCards.Index())
            card.Node.SetActive(index < playerAvatars.Length);
        foreach (var (index, card) in castCards.Index())
            card.Setup(playerAvatars.ElementAtOrDefault(index));
        (supportPlayerAvatars, supportEnemyAvatars) = (supportPlayers, supportEnemies);
        supportPlayerCounter.Setup(supportPlayers.Length, supportPlayerMax);
        supportEnemyCounter.Setup(supportEnemies.Length, supportEnemyMax);
    }

    public void LoadSkeletons(string[] skeletonIds) => skeletonCutIn.Load(skeletonIds);
    public void LoadBossSkeleton(string skeletonId) => bossSkeletonUnit?.Load(skeletonId);
    public void SetTurnNumber(int turnNumber, bool isAnimation) => turn.SetTurnNumber(turnNumber, isAnimation);
    public void SetCountDown(float count, bool isAnimation) => turn.SetCountDown(count, isAnimation);
    public void SetAppealPercentage(int percentage, bool isPlayerSide) => appealGauge.SetPercentage(percentage, isPlayerSide);
    public void PushLog(LogCell.Parameter parameter) => log.Push(parameter);

    public void SetAppealGauge(int percentage, int playerRank, int enemyRank, GameMode gameMode) =>
        appealGauge.Setup(percentage, playerRank, enemyRank, gameMode);

    public void SetAvatarInteractable(bool isInteractable, bool isIgnoreButton)
    {
        foreach (var thumbnail in Thumbnails)
            thumbnail.SetInteractable(isInteractable, isIgnoreButton);
        supportPlayerButton.IsInteractable = supportEnemyButton.IsInteractable = isInteractable;
    }

    /// <summary>Any one of a row who still stands, or else any one of it; 0 for an empty row.</summary>
    public int GetResultSubUnitId(bool isAttacker)
    {
        var avatars = RowOf(isAttacker).Thumbnails.Select(thumbnail => thumbnail.Avatar).ToList();
        return (avatars.Where(avatar => avatar.IsAlive).RandomChoice() ?? avatars.AsEnumerable().RandomChoice())?.SubUnitId ?? 0;
    }

    public void CloseAvatarDialog()
    {
        avatarStatusDialog?.Close();
        supportAvatarDialog?.Close();
    }

    protected override void InitializeOnce()
    {
        this.WhileShowing<StartAttackEffect>(message => OnStartAttackEffect(message.Id));
        this.WhileShowing<ClickAvatarThumbnail>(message => avatarStatusDialog?.Open(message.Avatar, Properties.OverrideThumbnailInfo));
        this.WhileShowing<ClickStatusEffectButton>(_ =>
        {
            foreach (var thumbnail in Thumbnails)
                thumbnail.ShowStatusIconList(BattlePreferences.ShowsStatusIcons);
        });
        supportPlayerButton.OnClickUp.AddListener(() => supportAvatarDialog?.Open(supportPlayerAvatars));
        supportEnemyButton.OnClickUp.AddListener(() => supportAvatarDialog?.Open(supportEnemyAvatars));
        bossSkeletonUnit?.OnLoaded.AddListener(StandInForMissingBoss);
        log.Initialize();
    }

    protected override void OnLayerEnter()
    {
        // Not earlier: the movie's layer takes a request for one of the view that is on top.
        if (Properties.BgResourceId >= 1)
            Broker.Default.Publish(new ManuallyPlayForBgMovie(
                ResourcePaths.Format(PathType.BattleBgMovie, Properties.BgResourceId), IsLoop: true, OnComplete: null, IsRawAsset: true,
                IsEnableLineEffect: true));
    }

    protected void PlayOutcome(bool isWin)
    {
        foreach (var thumbnail in Thumbnails)
            thumbnail.PlayOutcome(hasWon: thumbnail.Avatar.IsPlayer == isWin);
    }

    protected static void PlayOutcomeBgm(bool isWin) =>
        ComponentLocator.Get<BgmSwitcher>().PlayOutcome(isWin ? "BattleWon" : "BattleLost", PanelSoundSeconds);

    protected AvatarRow RowOf(bool isPlayer) => isPlayer ? playerRow : enemyRow;

    /// <summary>None for a unit that is not on the boards; what happens to it is then only in the log.</summary>
    BattleAvatarThumbnail? ThumbnailOf(Avatar avatar) => RowOf(avatar.IsPlayer).SlotOf(avatar)?.Find(avatar);

    string OverridePathOf(Avatar avatar) => avatar.OverridePathIn(Properties.OverrideThumbnailInfo);

    void StandInForMissingBoss()
    {
        if (bossSkeletonUnit is { IsActiveUnit: false } && enemyRow.Thumbnails.FirstOrDefault() is { } boss)
            boss.Setup(boss.Avatar, OverridePathOf(boss.Avatar));
    }
}
