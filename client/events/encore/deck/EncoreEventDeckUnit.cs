namespace Korvane.Town.Live.GameEvent;

/// <summary>One of the twelve places of the night's cast. Only its number and its member's uuid are stored.</summary>
public sealed class EncoreEventDeckUnit : IEncoreEventDeckUnit
{
    public const int EmptyUuid = 0;

    [Stored] int position;
    [Stored] int uuid;

    public EncoreEventDeckUnit() { }

    public EncoreEventDeckUnit(int position) => this.position = position;

    /// <summary>Counts from 1.</summary>
    public int Position => position;

    public int Uuid => uuid;
    public bool IsEmpty => uuid == EmptyUuid;
    public GameEventEncoreEventUnit? Unit { get; private set; }

    public void SetModel(GameEventEncoreEventUnit? unit) => (Unit, uuid) = (unit, unit?.uuid ?? EmptyUuid);
}
