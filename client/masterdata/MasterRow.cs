using System.Runtime.CompilerServices;

namespace MasterData;

/// <summary>A row of a game-data table. Its columns stand in the file of its name, what follows from them in the "Rules" file.</summary>
public abstract class MasterRow(ColumnReader row)
{
    readonly StrongBox<MasterDataManager> owner = row.Owner;

    /// <summary>The set this row was loaded with, also after another has become current.</summary>
    protected MasterDataManager Tables => owner.Value!;
}
