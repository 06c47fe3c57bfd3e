namespace Brisolo;

/// <summary>Who is introduced as somebody who pays more.</summary>
public enum VipType
{
    Customer,
    Car,
}
