using System.Runtime.CompilerServices;

namespace MasterData;

/// <summary>
/// A row of a game-data table. Its columns stand in the file of its name, what follows from them in the "Rules" file. Columns that several
/// tables end with stand in a base class: C# runs the initialisers of the derived class first.
/// </summary>
public abstract class MasterRow(ColumnReader row)
{
    readonly StrongBox<MasterDataManager> owner = row.Owner;

    /// <summary>The set this row was loaded with, also after another has become current.</summary>
    protected MasterDataManager Tables => owner.Value!;
}
