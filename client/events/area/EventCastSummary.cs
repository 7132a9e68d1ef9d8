namespace Korvane.Town.Live.GameEvent;

/// <summary>The Front of the cast that would go on, its Presence, and the way to change it.</summary>
public sealed class EventCastSummary : Component
{
    [Below] public List<AvatarThumbnail> faces = [];
    public Text totalPowerText = null!;
    public CommonPushButton editButton = null!;

    public void Setup(BaseDeck? deck)
    {
        IPlayerUnit[] cast = [.. deck?.SubUnits.Select(unit => unit.PlayerUnit).OfType<IPlayerUnit>() ?? []];
        totalPowerText.Set(deck?.TotalBattlePoint ?? 0);
        foreach (var (index, face) in faces.Index())
        {
            face.Node.SetActive(index < cast.Length);
            if (index < cast.Length)
                face.Setup(new AvatarThumbnailModel(cast[index]));
        }
    }
}
