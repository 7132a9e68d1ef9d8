using Korvane.UI;
using static Korvane.Town.Battle.UpdateAvatarThumbnail;

namespace Korvane.Town.Battle;

/// <summary>
/// A unit on the boards: its figure, and a plate with its bars and states. It holds the states "singing", "lastWord" while a fallen unit
/// waits to sing, "stray", and "gone" once it has bowed out.
/// </summary>
public sealed class BattleAvatarThumbnail : Component
{
    public FigureLoader figure = null!;

    /// <summary>Stands in for a figure that cannot be had, and shows a picture that replaces it.</summary>
    public AvatarThumbnail still = null!;

    /// <summary>Its slot takes it out, so that no neighbour's figure hides it.</summary>
    public Node plate = null!;

    /// <summary>Where blows land and numbers rise.</summary>
    public Node heart = null!;

    public Vitals vitals = null!;
    public WeaponTypeIcon weaponTypeIcon = null!;
    public Particles daze = null!;
    public LightTint lightTint = null!;
    public CommonPushButton button = null!;
    public AvatarThumbnailActionAnimation actionAnimation = null!;
    public AvatarEntrance entrance = null!;
    public AvatarStatusEffect statusEffect = null!;
    public AvatarStatusThumbnailList statusThumbnailList = null!;
    [Below] public List<AvatarStatusNameEffect> statusNameEffects = [];

    /// <summary>Numbers that follow each other closely take these places in turn.</summary>
    public Vector2[] numberOffsets = [default];

    /// <summary>How long a number is in the way, at the usual speed.</summary>
    public float numberSeconds = 1;

    BossSkeletonUnit? boss;
    ActionEffectBase? lastNumber;
    int recentNumbers;
    double lastNumberAt;

    public Avatar Avatar { get; private set; } = null!;
    public bool IsLoading => figure.IsLoading;

    /// <summary>Whether it has left the boards. That is later than its HP ran out.</summary>
    public bool IsGone => entrance.IsGone;

    /// <summary>As a canvas point. For one that is scrolled out of sight, it is at the edge of its row.</summary>
    public Vector2 Position
    {
        get
        {
            var (point, row) = (heart.Rect.CanvasPosition, Node.GetAbove<AvatarRow>()!.Node.Rect.CanvasBounds);
            return point with { X = Math.Clamp(point.X, row.Min.X, row.Max.X) };
        }
    }

    public float ThumbnailScale => Avatar.IsUsingSkill ? actionAnimation.maxScale : 1;

    MovingFigure? Figure => boss is null ? figure.Figure : boss.Figure;

    /// <param name="largeFigure">Stands for the unit instead of a figure of its own.</param>
    public void Setup(Avatar avatar, string overrideRawAssetsPath, BossSkeletonUnit? largeFigure = null)
    {
        (Avatar, boss) = (avatar, largeFigure);
        SetActive(true);
        figure.Load(boss is null ? avatar.FigureId : "");
        still.Setup(new AvatarThumbnailModel(avatar) { OverrideRawAssetsPath = overrideRawAssetsPath });
        still.Node.Rect.Scale = new(avatar.IsPlayer ? 1 : -1, 1);
        weaponTypeIcon.Setup(avatar.WeaponType, avatar.ElementType);
        lightTint.Show(avatar.ElementType);
        vitals.Setup(avatar);
        actionAnimation.Setup(avatar.Uuid, avatar.IsUsingSkill);
        entrance.Setup(avatar.IsAlive);
        Node.SetState("singing", avatar.IsUsingSkill);
        Node.SetState("lastWord", false);
        Node.SetState("stray", avatar.SubUnitId == 0);
        Node.SetState("boss", boss is not null);
        Figure?.Stop(Gestures.Track);
        ShowStandIn();
        ShowStatusIconList(BattlePreferences.ShowsStatusIcons);
        UpdateStatus();
        button.IsInteractable = avatar.CanBeLookedUp;
    }

    public void SetActive(bool isActive)
    {
        Node.SetActive(isActive);
        plate.SetActive(isActive);
    }

    public void UpdateHp(bool isChangeAlive = false, bool isAnimation = false)
    {
        vitals.ShowHp(Avatar);
        Report(UpdateType.Hp);
        if (!Avatar.IsAlive)
            UpdateStatus();
        if (isChangeAlive)
            ChangeAlive(isAnimation);
    }

    public void UpdateSp()
    {
        vitals.ShowSp(Avatar);
        Report(UpdateType.Sp);
    }

    public void UpdateStatus()
    {
        statusEffect.Play(IsGone ? [] : Avatar.StatusList);
        statusThumbnailList.Setup(Avatar.StatusList);
        Report(UpdateType.Status);
    }

    public void ShowStatusIconList(bool isShow) => statusThumbnailList.Node.SetActive(isShow);

    public void SetInteractable(bool isInteractable, bool isIgnoreButton)
    {
        if (!isIgnoreButton)
            button.IsInteractable = isInteractable && Avatar.CanBeLookedUp && !IsGone;
        statusEffect.Play(isInteractable && !IsGone ? Avatar.StatusList : []);
    }

    public void PlayAttackAnimation() => actionAnimation.PlayAttack();
    public void PlayDamageAnimation() => actionAnimation.PlayDamage();
    public void PlayAvoidAnimation() => actionAnimation.PlayAvoid();

    public void PlayNotActableAnimation()
    {
        actionAnimation.PlayNotActable();
        daze.Play();
        PlayStatusNameEffect(AvatarStatusNameEffect.Type.Special, LocalizationText.Get("battle.misses_turn"));
    }

    public void PlayStartSkillAnimation()
    {
        Node.SetState("singing", true);
        actionAnimation.PlayStartSkill();
    }

    public void PlayEndSkillAnimation()
    {
        Node.SetState("singing", false);
        actionAnimation.PlayEndSkill();
    }

    /// <summary>For whoever still stands when it is over.</summary>
    public void PlayOutcome(bool hasWon)
    {
        if (!IsGone && boss is null)
            PlayGesture(hasWon ? SkeletonConstants.AppealAnimationName : SkeletonConstants.FacialSadAnimationName, hasWon);
    }

    public void PlayDeadUnitSkillStartEffect() => Node.SetState("lastWord", true);

    /// <summary>A name is left out while all its labels are busy.</summary>
    public void PlayStatusNameEffect(AvatarStatusNameEffect.Type type, string stateName) =>
        statusNameEffects.Find(label => !label.IsPlayingAnimation)?.Play(type, stateName);

    /// <summary>Takes a bow or comes back, if the unit's HP say so. One that has a last song to sing stays for that.</summary>
    public void ChangeAlive(bool isAnimation)
    {
        var hasSongLeft = Avatar is { HasDeadUnitSkill: true, CurrentDeadSkillEffectType: not Avatar.DeadSkillEffectType.Play };
        if (!Avatar.IsAlive && isAnimation && hasSongLeft)
            return;
        button.IsInteractable = Avatar.IsAlive;
        if (!isAnimation)
            entrance.Setup(Avatar.IsAlive);
        else if (!Avatar.IsAlive)
            entrance.BowOut();
        else if (IsGone)
            entrance.WalkOn();
        if (Avatar.IsAlive)
            return;
        Node.SetState("lastWord", false);
        statusEffect.Clear();
    }

    /// <summary>Where that number rises, so that it does not cover the last one. In a hurried fight, the last one gives way.</summary>
    public Vector2 PlaceFor(ActionEffectBase number)
    {
        var isHurried = Time.Scale > 2;
        if (isHurried && lastNumber?.Target == this)
            lastNumber.Leave();
        (lastNumber, number.Target) = (number, this);
        recentNumbers = !isHurried && (Time.Unscaled - lastNumberAt) * Time.Scale < numberSeconds ? recentNumbers + 1 : 0;
        lastNumberAt = Time.Unscaled;
        return Position + numberOffsets[recentNumbers % numberOffsets.Length];
    }

    protected override void OnCreated()
    {
        button.OnClickUp.AddListener(() => Broker.Default.Publish(new ClickAvatarThumbnail(Avatar)));
        figure.onLoaded.AddListener(ShowStandIn);
        actionAnimation.Gesture = entrance.Gesture = PlayGesture;
        this.WhileShowing<AvatarUpdateAlive>(message =>
        {
            if (message.Id == Avatar?.Uuid && !Avatar.IsAlive)
                ChangeAlive(isAnimation: true);
        });
    }

    void PlayGesture(string? name, bool loops)
    {
        if (name is null)
            Figure?.Stop(Gestures.Track);
        else
            Figure?.Play(name, loops, Gestures.Track);
    }

    void ShowStandIn() => still.Node.SetActive(boss is null && figure is { IsLoading: false, Figure: null });

    void Report(UpdateType type) => Broker.Default.Publish(new UpdateAvatarThumbnail(type, Avatar));
}
