namespace Korvane.Town.Battle;

/// <summary>
/// How a unit grows, lunges, dips and hops. What it does and what is done to it move different objects, so a blow that it takes never
/// cuts short one that it deals. The motions are made once and replayed.
/// </summary>
public sealed class AvatarThumbnailActionAnimation : Component
{
    public Node moveRoot = null!;
    public Node reactionRoot = null!;

    /// <summary>Light on the floor, which marks whoever acts for as long as they are large.</summary>
    public Node limelight = null!;

    public Timeline skillPlayableDirector = null!;

    public float maxScale = 1.3f;
    public float scaleDuration = .1f;
    public float scaleWaitDuration = .25f;

    /// <summary>Toward the other side.</summary>
    public float attackMoveX = 30;

    /// <summary>How far it draws back first.</summary>
    public float windUpX = -12;

    public float attackMoveDuration = .1f;
    public float attackMoveEndWaitDuration = .1f;
    public Vector2 damageMove = new(0, -30);
    public float damageMoveDuration = .05f;
    public float damageReturnMoveDuration = .3f;
    public Vector2 avoidMove = new(0, 10);
    public float avoidMoveDuration = .15f;
    public float avoidReturnMoveDuration = .15f;
    public float notActableShakeDuration = .5f;
    public float notActableShakeX = 12;
    public int notActableShakeVibrato = 12;
    public float notActableScaleDownWaitDuration = .1f;

    Tweener? act;
    Tweener? reaction;
    string id = "";
    float fromScale = 1;
    float fromX;
    int owedStrikes;
    long lastAttackFrame;
    bool isSinging;

    /// <summary>Has the figure make a gesture, once or on and on; none stops it.</summary>
    public Action<string?, bool> Gesture { get; set; } = static (_, _) => { };

    /// <summary>Set while a blow is on its way here: the bow must not come before it.</summary>
    public bool IsAwaitingBlow { get; set; }

    /// <summary>It sings or strikes.</summary>
    public bool IsBusy => isSinging || IsAttacking;

    bool IsAttacking => act is { IsPlaying: true } && (act == WindUp || act == Lunge);

    Tweener WindUp => field ??= Kept(new Sequence(this)
        .Append(Resize(() => maxScale))
        .Append(Shift(() => 0, windUpX, scaleWaitDuration))
        .OnComplete(() => Act(Lunge)));

    Tweener Lunge => field ??= Kept(new Sequence(this)
        .AppendCallback(() => Gesture(Gestures.Strike, false))
        .Append(Shift(() => fromX, attackMoveX, attackMoveDuration))
        .AppendCallback(Strike)
        .AppendInterval(attackMoveEndWaitDuration)
        .Append(Shift(() => attackMoveX, 0, attackMoveDuration))
        .OnComplete(() => Act(owedStrikes > 0 ? Lunge : Settle)));

    Tweener Settle => field ??= Kept(Resize(() => isSinging ? maxScale : 1).OnComplete(ReportIfFree));

    Tweener NotActable => field ??= Kept(new Sequence(this)
        .Append(Resize(() => maxScale))
        .AppendInterval(scaleWaitDuration)
        .AppendCallback(() => SeType.NotActable.Stack())
        .Append(Tweens.Progress(this, notActableShakeDuration, Shake).SetEase(Ease.Linear))
        .AppendInterval(notActableScaleDownWaitDuration)
        .OnComplete(() => Act(Settle)));

    Tweener Damage => field ??= Kept(ThereAndBack(damageMove, damageMoveDuration, damageReturnMoveDuration).OnComplete(ReportIfFree));

    Tweener Avoid => field ??= Kept(ThereAndBack(avoidMove, avoidMoveDuration, avoidReturnMoveDuration).OnComplete(ReportIfFree));

    /// <summary>Stands at rest for another unit; large, if that is in mid-song.</summary>
    public void Setup(string uuid, bool isUsingSkill)
    {
        Stop();
        (id, isSinging) = (uuid, isUsingSkill);
        ShowScale(isUsingSkill ? maxScale : 1);
    }

    /// <summary>Blows of one frame share a lunge. One that comes during a lunge gets its own, straight after.</summary>
    public void PlayAttack()
    {
        if (lastAttackFrame == Time.Frame && owedStrikes > 0)
            return;
        (lastAttackFrame, owedStrikes) = (Time.Frame, owedStrikes + 1);
        if (IsAttacking)
            return;
        if (!isSinging)
            SeType.AttackActivate.Stack();
        Gesture(Gestures.WindUp, false);
        Act(WindUp);
    }

    public void PlayStartSkill()
    {
        isSinging = true;
        SeType.SkillActivate.Stack();
        TimelinePlayer.PlayEffect(skillPlayableDirector);
        Gesture(Gestures.Sing, true);
        if (!IsAttacking)
            Act(Settle);
    }

    public void PlayEndSkill()
    {
        isSinging = false;
        if (IsAttacking)
            return;
        Gesture(null, false);
        Act(Settle);
    }

    public void PlayDamage() => React(Damage, Gestures.Flinch);

    public void PlayAvoid()
    {
        SeType.AttackAvoid.Stack();
        React(Avoid, Gestures.Dodge);
    }

    public void PlayNotActable()
    {
        while (owedStrikes > 0)
            Strike();
        Gesture(Gestures.Dizzy, false);
        Act(NotActable);
    }

    public void Stop()
    {
        act?.Pause();
        reaction?.Pause();
        (owedStrikes, isSinging, IsAwaitingBlow) = (0, false, false);
        moveRoot.Rect.Offset = reactionRoot.Rect.Offset = default;
        ShowScale(1);
        skillPlayableDirector.Node.SetActive(false);
    }

    protected override void OnCreated() => skillPlayableDirector.Stopped.AddListener(() => skillPlayableDirector.Node.SetActive(false));

    protected override void OnDisabled() => Stop();

    static Tweener Kept(Tweener motion) => motion.Keep().Pause();

    void Act(Tweener motion)
    {
        act?.Pause();
        (fromScale, fromX) = (moveRoot.Rect.Scale.X, moveRoot.Rect.Offset.X);
        (act = motion).Restart();
    }

    void React(Tweener motion, string gesture)
    {
        reaction?.Pause();
        (reaction = motion).Restart();
        if (!IsAttacking)
            Gesture(gesture, false);
    }

    void Strike()
    {
        owedStrikes--;
        SeType.AttackMove.Stack();
        Broker.Default.Publish(new StartAttackEffect(id));
    }

    void ReportIfFree()
    {
        if (!IsBusy && !IsAwaitingBlow && reaction is not { IsPlaying: true })
            Broker.Default.Publish(new AvatarUpdateAlive(id));
    }

    void Shake(float share) => moveRoot.Rect.Offset =
        new(notActableShakeX * (1 - share) * MathF.Sin(share * notActableShakeDuration * notActableShakeVibrato * MathF.PI), 0);

    void ShowScale(float scale) => (moveRoot.Rect.Scale, limelight.Alpha) = (new(scale), (scale - 1) / (maxScale - 1));

    Tweener Resize(Func<float> end) => Tweens.Progress(this, scaleDuration, share => ShowScale(float.Lerp(fromScale, end(), share)));

    Tweener Shift(Func<float> start, float end, float seconds) =>
        Tweens.Progress(this, seconds, share => moveRoot.Rect.Offset = new(float.Lerp(start(), end, share), 0));

    Sequence ThereAndBack(Vector2 offset, float there, float back) => new Sequence(this)
        .Append(Tweens.Progress(this, there, share => reactionRoot.Rect.Offset = offset * share))
        .Append(Tweens.Progress(this, back, share => reactionRoot.Rect.Offset = offset * (1 - share)).SetEase(Ease.InOutQuad));
}
