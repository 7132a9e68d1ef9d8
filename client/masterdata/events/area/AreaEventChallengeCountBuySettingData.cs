namespace MasterData;

/// <summary>One price step for buying extra challenges of the area event.</summary>
public sealed class AreaEventChallengeCountBuySettingData(ColumnReader row) : ChallengeCountBuySettingRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*area_event.xlsx#挑戦回数購入設定";

    string IMasterData.TableName => TableName;
}
