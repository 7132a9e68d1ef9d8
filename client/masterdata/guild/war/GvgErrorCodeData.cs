namespace MasterData;

/// <summary>How the client reacts to an error code of the realtime guild-war service.</summary>
public sealed partial class GvgErrorCodeData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///gvg/*gvg.xlsx#Enum_エラーコード";

    public int Id { get; } = row.Int();
    public GvgErrorCodeType ErrorCode { get; } = row.Enum<GvgErrorCodeType>();
    public GvgErrorLogicType Logic { get; } = row.Enum<GvgErrorLogicType>();
    public string Message { get => Tables.Translate(field); } = row.Words();

    string IMasterData.TableName => TableName;
}
