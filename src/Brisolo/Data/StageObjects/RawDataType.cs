namespace Brisolo;

/// <summary>One of the three columns in which a row of abilities has values.</summary>
public enum RawDataType
{
    RawData_Type_1,
    RawData_Type_2,
    RawData_Type_3,
}
