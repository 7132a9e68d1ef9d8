/*
 * Shows songs, unit states and the exchange of a unit for a support. Each song passes through
 * Announce, which stops the banners, cut-ins and movie of the one before; SetStartSkillAction then
 * picks the picture that goes with it. latestSkillMovie moves on with each announcement and
 * whenever pending actions are dropped, and PlaySkillMovie compares it to discard a late download.
 * Calls that only touch a unit's thumbnail do nothing when the unit is not on the boards.
 */
using static Korvane.Town.Battle.SkillNameEffect;

namespace Korvane.Town.Battle;

// Songs, states, and the change of cast.
public abstract partial class BattleLayerBase
{
    /// <summary>The player's banner, then the opponent's.</summary>
    public List<SkillNameEffect> skillNameEffects = [];

    public SkillCutIn skillCutIn = null!;
    public SkeletonCutIn skeletonCutIn = null!;
    public SkillMovie skillMovie = null!;

    /// <summary>A movie that arrives after this has moved on is too late for its song.</summary>
    int latestSkillMovie;

    public void SetStartSkillAction(Avatar avatar, string skillName)
    {
        ThumbnailOf(avatar)?.UpdateSp();
        // Must come before the picture is chosen: it stops cut-ins and movies, and moves on the
        // number that PlaySkillMovie remembers.
        Announce(avatar, skillName, SkillNameType.Normal);
        // At most one branch runs: an opponent's song only sends a message, and for the player
        // skin mode goes before the skeleton, and the skeleton before the sub unit's cut-in.
        // Without any of these the banner stands alone.
        if (!avatar.IsPlayer)
            Broker.Default.Publish(new PlayAnimationSkillBossSkeletonMessage());
        else if (avatar.IsEnabledSkinMode)
            PlaySkillMovie(avatar.SubUnitId);
        else if (avatar.SkeletonId != "")
            skeletonCutIn.Play(avatar.SkeletonId, avatar.ElementType);
        else if (avatar.SubUnitId != 0)
            skillCutIn.Play(avatar.SubUnitId, avatar.ElementType);
    }

    public void SetEndSkillAction(Avatar avatar) => ThumbnailOf(avatar)?.PlayEndSkillAnimation();

    public void PlayDeadUnitSkillStartEffect(Avatar avatar) => ThumbnailOf(avatar)?.PlayDeadUnitSkillStartEffect();

    public void PlayDeadUnitSkillEffect(Avatar avatar) =>
        Announce(avatar, LocalizationText.Get("Eff_BattleSkillName-DeadUnitSkill"), SkillNameType.DeadUnitSkill);

    public void SetNotActableAction(Avatar avatar) => ThumbnailOf(avatar)?.PlayNotActableAnimation();

    public void SetAvatarStatusAction(Avatar avatar) => ThumbnailOf(avatar)?.UpdateStatus();

    public void SetUnitStateAction(BattleUnitStateData state, Avatar avatar)
    {
        // Categories outside the range from buff to special are logged and not shown, as the cast
        // further down relies on that range.
        if (state.Category is < BattleUnitStateCategoryType.buff or > BattleUnitStateCategoryType.special)
            Engine.Log.Error($"SetUnitStateActionは{state.Category}には対応していません");
        else if (ThumbnailOf(avatar) is { } thumbnail)
        {
            // There may be no effect for the type; the state's name is shown all the same.
            actionEffectSpawner.SpawnUnitStateEffect(state.PlayEffectType)?.Play(thumbnail.Position, thumbnail.ThumbnailScale);
            // Buff becomes 0 and the categories after it count up, so AvatarStatusNameEffect.Type
            // must keep the same order.
            thumbnail.PlayStatusNameEffect((AvatarStatusNameEffect.Type)(state.Category - BattleUnitStateCategoryType.buff), state.Name);
        }
    }

    public void SetClearAction(Avatar avatar)
    {
        if (ThumbnailOf(avatar) is { } thumbnail)
            actionEffectSpawner.SpawnClearEffect().Play(thumbnail.Position, thumbnail.ThumbnailScale);
    }

    /// <param name="sourceAvatar">Leaves its place to <paramref name="targetAvatar"/>.</param>
    public void ChangeSupport(Avatar sourceAvatar, Avatar targetAvatar)
    {
        RowOf(sourceAvatar.IsPlayer).SlotOf(sourceAvatar)?.Change(targetAvatar, OverridePathOf(targetAvatar));
        // SetAvatar fills the cards from the player's cast, so an opponent normally has none to
        // change.
        castCards.Find(card => card.Avatar == sourceAvatar)?.Setup(targetAvatar);
        var counter = sourceAvatar.IsPlayer ? supportPlayerCounter : supportEnemyCounter;
        var button = sourceAvatar.IsPlayer ? supportPlayerButton : supportEnemyButton;
        // Subtracted before the button is set: a count of 1 drops to 0 and the button goes dead.
        counter.Sub(1);
        button.IsInteractable = counter.CurrentCount > 0;
    }

    /// <summary>There is room for one song at a time.</summary>
    void Announce(Avatar singer, string title, SkillNameType type)
    {
        ThumbnailOf(singer)?.PlayStartSkillAnimation();
        skillNameEffects.ForEach(static banner => banner.Stop());
        skeletonCutIn.Stop();
        skillCutIn.Stop();
        skillMovie.Stop();
        latestSkillMovie++;
        // The list needs both banners in their order, the player's at 0 and the opponent's at 1.
        skillNameEffects[singer.IsPlayer ? 0 : 1].Play(title, type, singer);
    }

    void PlaySkillMovie(int subUnitId)
    {
        // Remembered now, because another song may be announced before the file arrives.
        var asked = latestSkillMovie;
        RawAsset.DownloadIfNeeded(ResourcePaths.Format(PathType.BattleSkillMovie, subUnitId), file =>
        {
            // The file plays only if it arrived, the screen is still active, no later song was
            // announced and the player's banner is still up. Index 0 suffices, since only the
            // player's songs come here.
            if (file is not null && IsActiveAndEnabled && asked == latestSkillMovie && skillNameEffects[0].Node.ActiveSelf)
                skillMovie.Play(file);
        });
    }
}
