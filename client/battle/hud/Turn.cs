/*
 * Two groups share one rotator and fade against each other, their alphas adding up to 1.
 * SetTurnNumber and SetCountDown fill in the content, then Switch either animates the change or
 * jumps to its end. While a countdown runs, zeroAt holds its end and OnUpdate rewrites the digits
 * from it; a turn number sets it to null, which stops that.
 */
namespace Korvane.Town.Battle;

/// <summary>Shows the turn, or the seconds until the next show. Those pass in real time at any speed.</summary>
public sealed class Turn : Component
{
    public Node turnGroup = null!;
    public Node timeGroup = null!;
    public CustomText turnText = null!;
    public Text turnNumberText = null!;
    public Text secondsText = null!;
    public Text decimalSecondsText = null!;

    /// <summary>Turns a little further at each change.</summary>
    public Node rotator = null!;

    public float animationDuration = .2f;
    public float rotateAngle = -45;
    public Ease rotateEase;

    Tweener? change;
    double? zeroAt;

    public void SetTurnNumber(int turnNumber, bool isAnimation)
    {
        turnNumberText.Set(turnNumber);
        zeroAt = null;
        Switch(isTurn: true, isAnimation);
    }

    public void SetCountDown(float count, bool isAnimation)
    {
        // Keeping the end instead of a remainder means that long frames or a hidden spell lose no
        // time.
        zeroAt = Time.Real + count;
        ShowCount();
        Switch(isTurn: false, isAnimation);
    }

    public void PlayAnimation(bool isTurn)
    {
        // Completing the running change keeps the steps whole: cut off at -20, the next step of
        // -45 would end at -65 instead of -90.
        change?.Kill(complete: true);
        var (rotation, turnAlpha) = (rotator.Rect.Rotation, turnGroup.Alpha);
        change = Tweens.Progress(this, animationDuration, share =>
            Show(rotation + rotateAngle * share, float.Lerp(turnAlpha, isTurn ? 1 : 0, share))).SetEase(rotateEase);
    }

    protected override void OnCreated() => turnText.TextValue = LocalizationText.Get("Turn-03");

    protected override void OnUpdate() => ShowCount();

    void Switch(bool isTurn, bool isAnimation)
    {
        if (isAnimation)
        {
            PlayAnimation(isTurn);
            return;
        }
        change?.Kill();
        Show(isTurn ? 0 : rotateAngle, isTurn ? 1 : 0);
    }

    void Show(float rotation, float turnAlpha) =>
        (rotator.Rect.Rotation, turnGroup.Alpha, timeGroup.Alpha) = (rotation, turnAlpha, 1 - turnAlpha);

    void ShowCount()
    {
        if (zeroAt is not { } end)
            return;
        // Held at 0 once the end has passed. Both parts are cut, not rounded: 3.0625 seconds show
        // as 3 and 06.
        var count = Math.Max(0, end - Time.Real);
        secondsText.FormatLive((int)count);
        decimalSecondsText.SetLive(LiveFormat.Write("{0:00}", (int)(count % 1 * 100)));
    }
}
