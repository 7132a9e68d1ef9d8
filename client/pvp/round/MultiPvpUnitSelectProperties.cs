/*
 * Stores the edit mode as an int under a string key and casts it both ways.
 */
using Korvane.Town.MultiPvp;

namespace Korvane;

public sealed class MultiPvpUnitSelectProperties : Properties
{
    public UnitEditMode EditMode { get => (UnitEditMode)Get<int>("EditMode"); set => Set("EditMode", (int)value); }
}
