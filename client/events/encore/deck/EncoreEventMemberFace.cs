namespace Korvane.Town.Live.GameEvent;

/// <summary>A face with the HP and SP that the night has left it. Its states are filled and fallen.</summary>
public sealed class EncoreEventMemberFace : Component
{
    public AvatarThumbnail face = null!;
    public Meter hpMeter = null!;
    public Meter spMeter = null!;

    public void Setup(GameEventEncoreEventUnit? unit)
    {
        Node.SetState("filled", unit?.Avatar is not null);
        Node.SetState("fallen", unit is { IsDead: true });
        if (unit?.Avatar is not { } avatar)
            return;
        face.Setup(new AvatarThumbnailModel(avatar));
        face.Node.SetState(States.Grey, unit.IsDead);
        hpMeter.Setup(unit.hp, unit.max_hp);
        spMeter.Setup(unit.sp, unit.max_sp);
    }
}
