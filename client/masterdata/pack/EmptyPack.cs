/*
 * Serves as a source where BeginTable answers zero for whatever table is named, so Table and
 * KeyedTable return empty collections without running a row constructor. A cell read can only come
 * from outside those loops, and it throws.
 */
using System.Diagnostics;

namespace MasterData;

/// <summary>A pack without rows, which therefore is never asked for a cell.</summary>
sealed class EmptyPack : ColumnReader
{
    public override int BeginTable(string table) => 0;

    public override int Int(string column = "") => throw new UnreachableException();

    public override long Long(string column = "") => throw new UnreachableException();

    public override float Float(string column = "") => throw new UnreachableException();

    public override bool Bool(string column = "") => throw new UnreachableException();

    public override string String(string column = "") => throw new UnreachableException();

    public override DateTimeOffset Date(string column = "") => throw new UnreachableException();
}
