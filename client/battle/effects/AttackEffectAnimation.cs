namespace Korvane.Town.Battle;

/// <summary>
/// One prop in the air. Its object stands where the blow lands and points along the way there; a streak ties it to whoever struck. It
/// holds the states "critical", "song" and "swing", and "crowded" when it is one of many.
/// </summary>
public sealed class AttackEffectAnimation : ActionEffectBase
{
    public Node flyer = null!;
    public Icon prop = null!;
    public Streak streak = null!;
    public LightTint lightTint = null!;

    AttackEffect.WeaponEffectInfo weapon = new();
    float distance;
    float flightSeconds;

    public void Play(
        AttackEffect.WeaponEffectInfo thrown, UnitElementType light, bool isCritical, bool isSkill,
        Vector2 start, Vector2 end, float duration)
    {
        (Node.Rect.Rotation, Node.Rect.Scale) = (0, Vector2.One);
        Begin(end);
        var way = -Node.Rect.ToLocal(start);
        (weapon, distance, flightSeconds, prop.Picture) = (thrown, way.Length(), duration, thrown.prop);
        // Mirrored rather than turned over, so that a lob is an arch from either side.
        var side = way.X < 0 ? -1 : 1;
        (Node.Rect.Rotation, Node.Rect.Scale) = (float.RadiansToDegrees(MathF.Atan2(way.Y * side, way.X * side)), new(side, 1));
        Node.SetState("critical", isCritical);
        Node.SetState("song", isSkill);
        Node.SetState("swing", thrown.swings);
        lightTint.Show(isSkill ? light : UnitElementType.none);
        Fly();
    }

    protected override void OnLateUpdate() => Fly();

    void Fly()
    {
        var share = Math.Min(1, (float)playableDirector.Time / flightSeconds);
        var covered = (share + Ease.InQuad.At(share)) / 2;
        flyer.SetActive(share < 1);
        flyer.Rect.Offset = new(distance * (covered - 1), weapon.arc * 4 * covered * (1 - covered));
        flyer.Rect.Turn = weapon.aim + weapon.spin * share;
        (streak.Rect.Offset, streak.Rect.Scale) = (new(distance * (covered / 2 - 1), 0), new(distance * covered / streak.Rect.Size.X, 1));
    }
}
